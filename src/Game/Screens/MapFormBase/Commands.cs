using System;
using data;
using map;
using ui;
using zorva.vessa.surface;
using zorva.vessa.type;
using zorva.vessa.ui;
using static zorva.vessa.ui.Seb.WrapModes;

namespace form;

// What a finger needs while the player builds: buttons below what he places, and marks at the edges to which he drags it.
public partial class MapFormBase
{
	/// <summary>From the middle of one button to the next, and down from what is being placed.</summary>
	private const int COMMAND_STEP = 40;
	private const int COMMAND_Y = 50;

	private const int CENTERED = Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE;

	/// <summary>Does a finger drag what is being placed?</summary>
	private bool IsDragging => IsEditing && press_.IsHolding;

	private TouchOption.OnTouchEventDelegate CommandPress => field ??= OnTouchBuildCommand;

	private TouchOption.OnTouchEventDelegate TopInfoPress => field ??= OnTouchTopInfo;

	/// <summary>The edges of the view to which a finger has come, so that the view moves: a bit for each, by <see cref="Dir"/>.</summary>
	public int CheckTouchScreenEnd() =>
		(moveCursor_.TouchScreenUp ? 1 << Dir.UP : 0)
		| (moveCursor_.TouchScreenRight ? 1 << Dir.RIGHT : 0)
		| (moveCursor_.TouchScreenDown ? 1 << Dir.DOWN : 0)
		| (moveCursor_.TouchScreenLeft ? 1 << Dir.LEFT : 0);

	/// <summary>Hears of touches of the strip below the top bar.</summary>
	private void OnTouchTopInfo(TouchEvent e)
	{
		if (e.type == TouchEvent.TYPE_CLICK && state_ == STATE_MAIN)
			apdat_.Push(new SubForm(SubForm.TYPE_ZENTAI));
	}

	/// <summary>Hears of touches of the buttons. A finger that slides off one drags the view.</summary>
	private void OnTouchBuildCommand(TouchEvent e)
	{
		Point finger = new(e.x, e.y, 0);
		if (e.type == TouchEvent.TYPE_DOWN)
			press_ = CreatePress(Press.Aims.Button);
		if (press_.Aim != Press.Aims.Button)
			return;
		Point way = press_.GetWay(finger);
		if (e.type == TouchEvent.TYPE_CLICK)
			Command(e.component.value);
		else if (e.type is TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_DRAG && (way.X, way.Y) != (0, 0) && press_.IsDown)
		{
			press_ = CreatePress(Press.Aims.Map);
			press_.IsDrag = true;
			world_.Camera.TouchDown();
			world_.Camera.TouchDragCamera(way.X, way.Y);
		}
	}

	/// <param name="command">One of <c>BUILDCMD_*</c>.</param>
	private void Command(int command)
	{
		if (command == BUILDCMD_OK && !IsEditedInView())
			StartCatch3(world_.Cursor);
		else if (command == BUILDCMD_OK)
			Confirm();
		else if (command == BUILDCMD_ROT)
			Rotate();
		else
		{
			EndEdit();
			Push(new SubForm(SubForm.TYPE_BUILD));
		}
	}

	/// <summary>Lights the edges at which the view moves.</summary>
	private void DrawEdges(Graphics g)
	{
		Rect view = moveCursor_.Screen;
		int edges = CheckTouchScreenEnd();
		DrawEdge(view.Left, view.Top, view.Width, -1, Dir.UP);
		DrawEdge(view.Right, view.Top, -1, view.Height, Dir.RIGHT);
		DrawEdge(view.Left, view.Bottom, view.Width, -1, Dir.DOWN);
		DrawEdge(view.Left, view.Top, -1, view.Height, Dir.LEFT);

		void DrawEdge(int x, int y, int width, int height, int side)
		{
			if ((edges & 1 << side) == 0)
				return;
			R.Game.TouchScrBar.DrawRect(g, x, y, width, height, side, height == -1 ? Magnify : Clamp, width == -1 ? Magnify : Clamp);
			R.Game.TouchScrArrow.Draw(g, x + Math.Max(width, 0) / 2, y + Math.Max(height, 0) / 2, side, -1);
		}
	}

	/// <summary>They never leave the view, nor lie on what can be seen of what is being placed.</summary>
	private void DrawCommands(Graphics g)
	{
		if (GetBuildCommand() is not { } commands)
			return;
		Location cell = GetCursorLocation();
		Point center = map_.GetCellCenter(cell);
		PointF place = world_.GetScreenPosition(center.X, center.Y - map_.GetCellHeight(cell.Xi, cell.Yi));
		int width = COMMAND_STEP * commands.Length;
		int x = Math.Clamp((int)place.X - width / 2, 0, VIEW_W - width) + COMMAND_STEP / 2;
		int y = (int)place.Y + VIEW_Y;
		int highest = VIEW_Y + COMMAND_STEP / 2;
		int lowest = ViewBottom - Math.Max(BOTTOM_BAR_HEIGHT, view_.GetSideSoftHeight()) - COMMAND_STEP / 2;
		Rect area = GetEditedArea();
		bool isBelow = area.Bottom + COMMAND_STEP / 2 <= lowest || area.Top - COMMAND_STEP / 2 < highest;
		int free = isBelow ? y + COMMAND_Y : area.Top - COMMAND_STEP;
		y = Math.Clamp(free, highest, lowest);
		// At an edge they stand still.
		if ((x, y) == ((int)place.X - width / 2 + COMMAND_STEP / 2, free))
			g.Motion = world_.Motion;
		foreach (int command in commands)
		{
			DrawCommand(g, x, y, command);
			x += COMMAND_STEP;
		}
		g.Motion = null;
	}

	/// <summary>Can more than a sliver be seen of what is being placed, or chosen? The buttons stay in view without it.</summary>
	private bool IsEditedInView()
	{
		const int SLIVER = 8;
		Rect area = GetEditedArea();
		return Math.Min(area.Right, VIEW_W) - Math.Max(area.Left, 0) > SLIVER
			&& Math.Min(area.Bottom, ViewBottom - BOTTOM_BAR_HEIGHT) - Math.Max(area.Top, VIEW_Y) > SLIVER;
	}

	/// <summary>Moves the view just so far that all of that can be seen; or not at all if it would leave the mouse, which puts it down there.</summary>
	/// <param name="click">Where the player has clicked in the world; null if he hasn't.</param>
	private void BringIntoView(PointF? click = null)
	{
		Rect area = GetEditedArea();
		PointF way = new(
			GetWay(area.Left, area.Right, 0, VIEW_W), GetWay(area.Top, area.Bottom, VIEW_Y, ViewBottom - BOTTOM_BAR_HEIGHT), 0);
		way *= 100f / world_.Camera.Zoom;
		bool leavesMouse = !Placed.IsEmpty && click + way is { } mouse && !Placed.IsAt(mouse.X, mouse.Y, isSeen: true);
		if ((way.X, way.Y) != (0, 0) && !leavesMouse)
			StartCatch3((Point)(world_.Camera.Center + way));

		static int GetWay(int from, int to, int first, int last) => from < first ? from - first : Math.Max(to - last, 0);
	}

	/// <summary>Where what is being placed, or chosen, is on the screen: its cells, and what stands on them.</summary>
	private Rect GetEditedArea()
	{
		ChipModel model = Placed.IsEmpty ? GetCursorChip()?.Model : Placed.Plot == null ? Placed.Model : Placed.Plot.BuildingModel;
		Rect cells = GetEditedCells();
		Location cell = GetCursorLocation();
		int height = map_.GetCellHeight(cell.Xi, cell.Yi);
		int back = map_.GetCellPosition(cells.Left, cells.Top).Y;
		int front = back + (cells.Width + cells.Height) * GameMap.STEP_Y;
		int roof = map_.GetCellPosition(cells.Right - 1, cells.Bottom - 1).Y + (model?.GetSeb()?.GetBRect().Y ?? 0);
		PointF first = world_.GetScreenPosition(map_.GetCellPosition(cells.Left, cells.Bottom - 1).X, Math.Min(back, roof) - height);
		PointF last = world_.GetScreenPosition(map_.GetCellPosition(cells.Right - 1, cells.Top).X + GameMap.SIZE_W, front - height);
		return new Rect((int)first.X, (int)first.Y + VIEW_Y, (int)(last.X - first.X), (int)(last.Y - first.Y));
	}

	private void DrawCommand(Graphics g, int x, int y, int command)
	{
		const float SCALE = 0.67f;
		const float PRESSED_SCALE = 0.737f;
		// Not all that is built has more than one side.
		bool isIdle = command == BUILDCMD_ROT && !CanRotate;
		bool isPressed = !isIdle && press_.Aim == Press.Aims.Button && view_.CheckTouch(GameView.ID_BUILDCMD, command);
		float scale = isPressed ? PRESSED_SCALE : SCALE;
		if (isPressed)
			g.PushBlendMode(Graphics.BLEND_COLOR, 255, 255, 255, 128);
		else if (isIdle)
			g.PushBlendMode(Graphics.BLEND_GRAYSCALE, 0);
		g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
		R.Game.BuildCommand.DrawAnchor(g, x, y, command, CENTERED);
		g.PopMatrix();
		if (isPressed || isIdle)
			g.PopBlendMode();
		if (press_.IsLookingAround)
			return;
		Rect size = R.Game.BuildCommand.GetBRect();
		(float width, float height) = (size.Width * scale, size.Height * scale);
		GameView.AddTouch(
			g, GameView.ID_BUILDCMD, x - width / 2, y - height / 2, width, height, command,
			TouchOption.Create(TouchOption.FLAG_PINCH_THROUGH | TouchOption.FLAG_ROUND).OnTouchEvent(CommandPress));
	}
}
