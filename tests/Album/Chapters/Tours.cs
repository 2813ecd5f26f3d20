using System;
using System.Linq;
using data;
using form;
using map;
using ui;

namespace Album;

internal sealed class Tours : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_SYOUTAI_LIST)),
		Show("confirm", static () => Array.Exists(SyoutaiData.data, static tour => tour is { state_: SyoutaiData.STATE_FINDED })
			? new SubForm(SubForm.TYPE_SYOUTAI_CONFIRM)
			: throw Nothing),
		Show("presents", static () => new SubForm(SubForm.TYPE_SYOUTAI_SENTAKUSHI) { value1_ = Find(Character.TYPE_CHARACTER).id_ }, presses: 2),
		Show("guide", static () => new SubForm(SubForm.TYPE_SYOUTAI_SENTAKUSHI_ANIMAL) { value1_ = Find(Character.TYPE_ANIMAL).id_ }),
		Show("result", static () =>
		{
			GameMap camp = AppData.GetInstance().map_;
			(camp.syoutai_, camp.syoutaiManzoku_) = (Find(Character.TYPE_CHARACTER), 200);
			camp.syoutaiChipModel_ = [ChipModel.data.First(static model => model?.GetSyoutaiKekkaText().Count > 0)];
			return new SubForm(SubForm.TYPE_SYOUTAI_FINISH);
		}, presses: 1),
	];

	private static SyoutaiData Find(int type) => Array.Find(SyoutaiData.data, tour => tour?.Chara?.type_ == type)!;
}

internal sealed class Towns : Chapter
{
	protected override Page[] Pages =>
	[
		Show("list", static () => new SubForm(SubForm.TYPE_MACHI_LIST)),
		Show("confirm", static () => new SubForm(SubForm.TYPE_MACHI_CONFIRM) { dataList_ = Known }),
		Show("rank-up", static () => new SubForm(SubForm.TYPE_MACHI_RANKUP), presses: 1),
	];

	private static DataList Known => new(0, [.. MachiData.data.Where(static town => town != null).Select(static town => DataPack.Make(town))]);
}
