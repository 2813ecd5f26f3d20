using System;
using data;
using game;
using zorva.vessa.ui;

namespace map;

// What visitors do on it.
public partial class MapChip
{
	/// <summary>Something that can be done there now.</summary>
	/// <param name="chara">Who does it; null for anybody.</param>
	/// <param name="num">How many do it together.</param>
	/// <param name="group_index">Has no say.</param>
	public VisitAnimeData GetRandomVisitAnimeData(Character chara, int num, int group_index) => throw new NotImplementedException();

	/// <inheritdoc cref="GetRandomHumanTaskID(Character, Home, int, int, out Id, out VisitAnimeData)"/>
	public void GetRandomHumanTaskID(Character chara, Home home, int num, out Id id, out VisitAnimeData anime) => throw new NotImplementedException();

	/// <summary>The same with the task that does it.</summary>
	/// <inheritdoc cref="GetRandomVisitAnimeData"/>
	public void GetRandomHumanTaskID(Character chara, Home home, int num, int group, out Id id, out VisitAnimeData anime) => throw new NotImplementedException();
}
