namespace zorva.vessa.ui;

/// <summary>Turns rows of data tables into ids and back; the framework knows the tables and overrides this.</summary>
public class CommonControl
{
	public virtual int ToId<T>(T obj) => -1;

	public virtual T FromId<T>(int id) => default;
}
