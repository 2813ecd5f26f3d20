/*
 * Shows what the goods in value1_ hold, along with the head of the facility in chipModel_, until
 * the select key closes it.
 */
using data;
using zorva.framework.component;
using zorva.vessa.ui;
using static form.MyFormBase;

namespace form;

/// <summary>What one gets with goods.</summary>
internal sealed class GoodsContentsWindow : GameWindow
{
	private InfoPanel panel_;

	public override void Init()
	{
		panel_ = new InfoPanel(Form);
		// The panel has to get its model here, before Draw asks for the head.
		panel_.Show(Form.chipModel_);
		Form.Buttons = [LT("戻る")];
	}

	public override WindowUpdate Update()
	{
		if (!canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
			return WindowUpdate.GoOn;
		Form.Pop();
		return WindowUpdate.Done;
	}

	public override void Draw(Graphics g)
	{
		WindowInfo window = DrawWindow(g, LT("この商品にしますか？"), 27);
		panel_.DrawHead(g, window);
		InfoPanel.DrawContents(g, window, UrimonoData.data[Form.value1_]);
		Form.DrawSingleButton(g, window);
	}
}
