namespace zorva.vessa.ui;

/// <summary>A speech balloon.</summary>
public class Balloon
{
}
