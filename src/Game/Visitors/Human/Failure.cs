/*
 * Logs a visitor's cell, character and group after the base class's turn, with null checks so that
 * missing ones don't throw.
 */
using zorva.vessa.util;

namespace game;

// What is known of whoever can't go on.
public partial class Human
{
	protected override void LogState(int taskId)
	{
		base.LogState(taskId);
		string group = group_ == null ? "null " : "not null " + (group_.Owner == null ? "null" : " not null ");
		// Without a cell, only the two spaces remain.
		string place = $"{Cell?.Model?.id_} {Cell?.Xi} {Cell?.Yi}";
		Log.Info($"#### A {Id}  {place} {GetCharacter()?.name_} {group} ");
		Log.Info($"#### B {Id}  {place} {IsGroupOwner} {GetCharacter()?.name_} {group} ");
	}
}
