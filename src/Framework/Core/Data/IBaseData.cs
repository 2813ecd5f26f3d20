namespace zorva.framework.data;

/// <summary>A row of a data table.</summary>
public interface IBaseData
{
	/// <summary>The row's number, which is its place in the table.</summary>
	int id_ { get; set; }

	/// <summary>Where the row stands in lists.</summary>
	int sort_ { get; set; }
	string name_ { get; set; }
	long flag_ { get; set; }

	/// <summary>Is the row marked as new to the player?</summary>
	bool new_ { get; set; }

	/// <summary>Has the player seen it? Its "new" mark goes when he leaves the screen.</summary>
	bool read_ { get; set; }

	/// <summary>Has the row any of these flags?</summary>
	bool Check(long bit);
}
