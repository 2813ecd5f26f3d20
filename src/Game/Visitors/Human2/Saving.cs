namespace game;

// A customer of the shop in a save.
public partial class Human2
{
}
