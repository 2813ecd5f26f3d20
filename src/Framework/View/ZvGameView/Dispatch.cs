/*
 * Takes a touch event to the code that answers it, with the touched widget and its keypad made
 * current for as long as that code runs. OnTouchEvent asks first whether the touch may go on, and
 * an answer of false ends it there. After that a method registered for the id takes the place of
 * the view's own handling, and Handle picks an OnTouch method by id only when there is none.
 */
using zorva.framework.form;
using zorva.vessa.surface;
using zorva.vessa.ui;

namespace zorva.framework.view;

// Who hears of a touch: the widget that registered what was touched, or else the top form. If that lets it go on, whoever was
// registered for the kind, or else the view itself.
public partial class ZvGameView
{
	protected override void OnTouchEvent(TouchEvent e)
	{
		UIComponent widget = e.component.component;
		UIComponent.Current = widget;
		if (widget != null)
			canvas_.CurrentKeypad = widget.Keypad;
		try
		{
			FormBase top = FormManager.GetInstance().GetTopForm();
			// A widget's false is final, since ?? moves on only from null. With no widget and no
			// ZvFormBase on top, the touch goes on.
			if (!(widget?.DoTouchEvent(e) ?? (top as ZvFormBase)?.DoTouchEvent(e) ?? true))
				return;
			(int id, int value) = (e.component.id, e.component.value);
			if (FindTouchComponent(id) is { Method: { } method })
				method((object)widget ?? top, this, id, e.type, value, e);
			else
				Handle(id, e.type, value, e);
		}
		finally
		{
			// This runs after the early return and after an exception too, so the next touch
			// doesn't inherit this one's keypad or widget.
			canvas_.CurrentKeypad = null;
			UIComponent.Current = null;
		}
	}

	private void Handle(int id, int type, int v, TouchEvent e)
	{
		switch (id)
		{
			case ID_DLGPAGE or ID_ARROW:
				OnTouchDlgPage(type, v, e);
				break;
			case ID_DLGCMD:
				OnTouchDlgCmd(type, v, e);
				break;
			case ID_DLGSEL:
				OnTouchDlgSel(type, v, e);
				break;
			case ID_KEYCLICK:
				OnTouchKeyClick(type, v, e);
				break;
			case ID_KEYPRESS:
				OnTouchKeyPress(type, v, e);
				break;
			case ID_KEYDOWN:
				OnTouchKeyDown(type, v, e);
				break;
			case ID_KEYUP:
				OnTouchKeyUp(type, v, e);
				break;
			case ID_LIST:
				OnTouchList(type, v, e);
				break;
			case ID_SLIST:
				OnTouchScrollList(type, v, e);
				break;
			// The three bars share a handler, which reads the id again from the component to tell
			// them apart.
			case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
				OnTouchVScrollBar(type, v, e);
				break;
			case ID_VSCROLLBTN:
				OnTouchVScrollButton(type, v, e);
				break;
			case ID_UNMARKER:
				OnTouchUnMarker(type, v, e);
				break;
			case ID_TRACKBAR:
				OnTouchTrackBar(type, v, e);
				break;
			case ID_PLUS or ID_MINUS:
				OnTouchPlusMinus(type, v, e);
				break;
			case ID_OVER:
				OnTouchOver(type, v, e);
				break;
			case ID_ARROWPRESS or ID_ARROWPRESS_L or ID_ARROWPRESS_R:
				OnTouchArrowPress(type, v, e);
				break;
			case ID_PAGE_L or ID_PAGE_R:
				OnTouchPagePress(type, v, e);
				break;
			case ID_BUTTON:
				OnTouchButton(type, v, e);
				break;
			case ID_CHAT:
				OnTouchChat(type, v, e);
				break;
			case ID_TAB:
				OnTouchTab(type, v, e);
				break;
			case ID_BACK:
				OnTouchBack(type, v, e);
				break;
		}
	}
}
