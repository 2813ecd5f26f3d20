using System;
using System.Linq;
using zorva.vessa.type;
using zorva.vessa.ui;

namespace zorva.framework.component;

public partial class PopupButtonComponent
{
	/// <summary>What buttons of all lists can look like.</summary>
	public class ButtonModel(int id, TextContents text, int image)
	{
		public int Id => id;
		public TextContents Text => text;

		/// <summary>The frame of the sprite.</summary>
		public int Image => image;
	}

	/// <param name="parent">The list that it belongs to.</param>
	/// <param name="id">A model, or a frame of the sprite when there is no such model.</param>
	public class Button(PopupButtonComponent parent, int id)
	{
		private bool enable_ = true;

		public int Id => id;

		/// <summary>Whatever its owner needs, as <see cref="Value"/>.</summary>
		public int Frame { get; set; }
		public int Value { get; set; }

		/// <summary>Null if it has none.</summary>
		public ButtonModel Model => buttonModels_.ElementAtOrDefault(id);

		/// <summary>The frame of the sprite.</summary>
		public int Image => Model?.Image ?? id;

		/// <summary>Can it be chosen?</summary>
		public bool Enable
		{
			get => enable_;
			set
			{
				enable_ = value;
				if (parent.swipeBox_?.Items.ElementAtOrDefault(Array.IndexOf(parent.Buttons, this)) is { } item)
					item.Enable = value;
			}
		}

		internal Rect Area => R.Framework.Component.PopupBtn.GetBRect(Image);
	}
}
