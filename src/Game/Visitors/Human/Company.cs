using System.Collections.Generic;
using System.Linq;

namespace game;

// With whom it is on the camp. Those who came together share their stay, also while they go separate ways.
public partial class Human
{
	public override bool GoesAlone => Members.Count == 1;

	/// <summary>The others of its party.</summary>
	internal IEnumerable<Human> Companions => World.GetObjects<Human>().Where(other => other != this && other.home_ == home_);

	/// <summary>Everybody else, animals and vehicles included.</summary>
	internal IEnumerable<Human> Strangers => World.GetObjects<Human>().Where(other => other.home_ != home_);
}
