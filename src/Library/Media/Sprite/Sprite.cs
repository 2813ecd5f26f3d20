namespace zorva.vessa.ui;

/// <summary>A layer of a sprite's frame: a part of a picture.</summary>
public readonly record struct Sprite(int TexId, int W, int H);
