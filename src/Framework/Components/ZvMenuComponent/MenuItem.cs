using System.Collections.Generic;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

public partial class ZvMenuComponent
{
	/// <summary>An entry of one menu.</summary>
	/// <param name="name">In Japanese.</param>
	/// <param name="icon">-1 for none.</param>
	/// <param name="enable">Can it be chosen?</param>
	public class MenuItem(Id id, string name, int icon, bool enable)
	{
		/// <summary>In the player's language.</summary>
		public string Name
		{
			get => Language.LT(name).Trim();
			set => name = value;
		}

		/// <summary>The entry whose sub menu it is in; null outside of them.</summary>
		public MenuItem Parent { get; set; }

		public Id Id { get; set; } = id;

		/// <summary>-1 for none.</summary>
		public int Icon { get; set; } = icon;

		/// <summary>Can it be chosen?</summary>
		public bool Enable { get; set; } = enable;

		/// <summary>Its sub menu.</summary>
		public List<MenuItem> Childs { get; set; } = [];

		/// <summary>Where it was last drawn.</summary>
		public Rect DisplayRect { get; set; }

		public Styles DisplayStyle { get; set; }

		/// <summary>Was it drawn with the last draw?</summary>
		public bool Visible { get; set; }

		/// <summary>The column of an entry that isn't in a sub menu.</summary>
		public int Column { get; set; }

		public override string ToString() => $"MenuItem [{(int)Id}:{Name}]";
	}
}
