using data;

namespace form;

// What comes after the camp has grown.
public partial class GameForm
{
	protected override int LandEvent => EventData.ID_MAIKAI_TOCHI_KAKUTYOU_ATO;
}
