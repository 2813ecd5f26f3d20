namespace game;

// What a customer of the shop does, frame by frame.
public partial class Human2
{
}
