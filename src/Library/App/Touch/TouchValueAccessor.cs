namespace zorva.vessa.surface;

/// <summary>Has numbers that touches read and set, such as a cursor's row.</summary>
public interface TouchValueAccessor
{
	int GetTouchValue(int type, int index);

	void SetTouchValue(int type, int value);
}
