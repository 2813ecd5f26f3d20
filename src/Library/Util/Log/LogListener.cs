namespace zorva.vessa.util;

/// <summary>Hears the errors that are logged.</summary>
public interface LogListener
{
	void OnRecvLog(string log);
}
