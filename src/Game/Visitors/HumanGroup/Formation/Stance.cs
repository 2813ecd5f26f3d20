using zorva.vessa.type;

namespace game;

/// <summary>Where somebody is, his animation, and where he looks.</summary>
internal readonly record struct Stance(Point Pos, int Seb, int Dir);
