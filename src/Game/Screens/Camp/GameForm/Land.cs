using data;
using map;

namespace form;

// Thickets go, and where the camp grows to the left, its old entrance.
public partial class GameForm
{
	protected override int LandEvent => EventData.ID_MAIKAI_TOCHI_KAKUTYOU_ATO;

	protected override void ClearLand(int[] now, int[] next)
	{
		map_.BeginUpdate();
		for (int yi = next[1]; yi <= next[3]; yi++)
		{
			for (int xi = next[0]; xi <= next[2]; xi++)
			{
				MapChip chip = map_.Mapchips[yi][xi];
				if (!map_.CheckLot2(xi, yi))
					ShowSmoke(chip);
				if (chip.ModelId == ChipModel.ID_SYOUGAIBUTSU)
					Dig(chip);
			}
		}
		for (int yi = now[1]; yi <= now[3] && next[0] < now[0]; yi++)
			if (map_.Mapchips[yi][now[0]] is
				{ ModelId: ChipModel.ID_DEIRIGUCHI or ChipModel.ID_NORIMONO_IRIGUCHI or ChipModel.ID_NORIMONO_DEGUCHI } entrance)
				Dig(entrance);
		map_.EndUpdate();
	}
}
