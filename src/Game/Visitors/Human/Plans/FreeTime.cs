namespace game;

// What a guest does when nothing else comes to his mind.
public partial class Human
{
}
