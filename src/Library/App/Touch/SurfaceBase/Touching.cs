using System;
using java.lang;
using zorva.vessa.type;

namespace zorva.vessa.surface;

// What a rectangle makes of the motion.
public abstract partial class SurfaceBase
{
	/// <summary>A touch that is let go nearer than this to where it went down is a click.</summary>
	internal const int CLICK_DISTANCE = 15;

	/// <summary>Offers this pass's motion to a rectangle of the surface.</summary>
	/// <returns>Does it keep the motion from those below?</returns>
	public virtual bool DoEvent(TouchComponent c)
	{
		if (start_ is not MotionEventRecord start || !c.Contains(last_.X, last_.Y, last_.IsMouse))
			return false;
		if (last_.Action != MotionEvent.ACTION_DOWN
			&& c.Check(TouchOption.FLAG_SAME_ID)
			&& touchDownComponentId_ is int id
			&& id != c.id)
			return false;

		int first = taskBuffer_.Count;
		bool wasOn = Find(lastTouchList_, c) >= 0;
		bool wentDown = !wasOn && start.Action == MotionEvent.ACTION_DOWN && c.Contains(start.X, start.Y, start.IsMouse);
		switch (last_.Action)
		{
			case MotionEvent.ACTION_DOWN:
				if (!wasOn)
					AddDown(c);
				break;
			case MotionEvent.ACTION_MOVE:
				if (wasOn)
					AddDrag(c);
				else
					AddEntry(c, start, wentDown);
				break;
			case MotionEvent.ACTION_UP:
				if (wasOn)
					AddRelease(c);
				else
					AddTap(c, wentDown);
				break;
		}
		AddPinch(c, first);
		return !c.Check(TouchOption.FLAG_THROUGH);
	}

	/// <summary>Offers only what two fingers do to a rectangle.</summary>
	public void DoPinch(TouchComponent c) => AddPinch(c, taskBuffer_.Count);

	private void AddEvent(int type, TouchComponent c, int dx = 0, int dy = 0)
	{
		TouchEvent evt = CreateTouchEvent(type, c);
		evt.dx = dx;
		evt.dy = dy;
		taskBuffer_.Add(evt);
	}

	/// <summary>From here on, the touch is one that went down on the rectangle.</summary>
	private void Press(TouchComponent c)
	{
		touchDownComponentId_ = c.id;
		int former = Find(startTouchList_, c);
		if (former >= 0)
			startTouchList_.RemoveAt(former);
		startTouchList_.Add(new TouchPoint(c, last_.X, last_.Y));
	}

	private void AddDown(TouchComponent c)
	{
		AddEvent(TouchEvent.TYPE_ENTER, c);
		if (Find(startTouchList_, c) >= 0)
			return;
		AddEvent(TouchEvent.TYPE_DOWN, c);
		Press(c);
	}

	/// <summary>The touch moved onto the rectangle, or went down on it and moved in the same pass.</summary>
	private void AddEntry(TouchComponent c, MotionEventRecord start, bool wentDown)
	{
		AddEvent(TouchEvent.TYPE_ENTER, c);
		if (!wentDown)
			return;
		AddEvent(TouchEvent.TYPE_DOWN, c);
		AddEvent(TouchEvent.TYPE_DRAG, c, last_.X - start.X, last_.Y - start.Y);
		Press(c);
	}

	/// <summary>The touch was let go on a rectangle that it wasn't on before, or went down and up in the same pass.</summary>
	private void AddTap(TouchComponent c, bool wentDown)
	{
		if (wentDown)
		{
			touchDownComponentId_ = c.id;
			AddEvent(TouchEvent.TYPE_DOWN, c);
			AddEvent(TouchEvent.TYPE_CLICK, c);
		}
		else
		{
			AddEvent(TouchEvent.TYPE_ENTER, c);
		}
		AddUp(c, wentDown);
		AddEvent(TouchEvent.TYPE_LEAVE, c);
		if (wentDown)
			AddEvent(TouchEvent.TYPE_LOST, c);
	}

	private void AddRelease(TouchComponent c)
	{
		int index = Find(startTouchList_, c);
		if (index >= 0)
		{
			int dx = last_.X - startTouchList_[index].X;
			int dy = last_.Y - startTouchList_[index].Y;
			if (dx * dx + dy * dy < CLICK_DISTANCE * CLICK_DISTANCE)
				AddEvent(TouchEvent.TYPE_CLICK, c);
			else
				AddDrag(c);
		}
		AddUp(c, index >= 0);
	}

	private void AddUp(TouchComponent c, bool endsPress)
	{
		AddEvent(TouchEvent.TYPE_UP, c);
		taskBuffer_[^1].endsPress = endsPress;
	}

	/// <summary>The touch moved on the rectangle.</summary>
	private void AddDrag(TouchComponent c)
	{
		int index = Find(startTouchList_, c);
		if (index < 0)
		{
			AddEvent(TouchEvent.TYPE_MOVE, c);
			return;
		}
		TouchPoint start = startTouchList_[index];
		float gridW = c.option?.dragGridW ?? 0;
		float gridH = c.option?.dragGridH ?? 0;
		int stepsX = gridW > 0 ? (int)((last_.X - start.DragBaseX) / gridW) : 0;
		int stepsY = gridH > 0 ? (int)((last_.Y - start.DragBaseY) / gridH) : 0;
		if (stepsX != 0 || stepsY != 0)
		{
			AddEvent(TouchEvent.TYPE_GRID_DRAG, c, stepsX, stepsY);
			startTouchList_[index] = start with
			{
				DragBaseX = start.DragBaseX + gridW * stepsX,
				DragBaseY = start.DragBaseY + gridH * stepsY,
			};
		}
		else if (c.option?.dragCell is [int x, int y, int width, int height, int columns, int rows, ..] cells)
		{
			ReadOnlySpan<int> merged = cells.AsSpan(6);
			AddEvent(
				TouchEvent.TYPE_CELL_DRAG,
				c,
				GetCell(last_.X - x, width, columns, merged),
				GetCell(last_.Y - y, height, rows, merged));
		}
		else
		{
			AddEvent(TouchEvent.TYPE_DRAG, c, last_.X - start.X, last_.Y - start.Y);
		}
	}

	/// <param name="offset">From the left or top of the grid.</param>
	/// <param name="size">Of the whole grid.</param>
	/// <param name="merged">The first of some cells that count as one, and how many; or nothing.</param>
	private static int GetCell(int offset, int size, int count, ReadOnlySpan<int> merged)
	{
		int cell = count > 1 ? (int)(offset / ((float)size / count)) : 0;
		if (merged is [int first, int length, ..] && cell > first)
			cell = cell < first + length ? first : cell - length + 1;
		return JMath.Clamp(cell, 0, count - 1);
	}

	/// <summary>Tells how far two fingers that met on the rectangle went apart, before it hears that the touch ended.</summary>
	/// <param name="first">The rectangle's first event.</param>
	private void AddPinch(TouchComponent c, int first)
	{
		if (pinchDistance_ == 0 || !IsOn(pinchStartPoint_.First) || !IsOn(pinchStartPoint_.Second))
			return;
		int place = first;
		while (place < taskBuffer_.Count && taskBuffer_[place].IsPositive())
			place++;
		if (pinchStart_)
			Insert(TouchEvent.TYPE_PINCH_START, 0);
		Insert(TouchEvent.TYPE_PINCH, (int)(pinchDistance_ / Ratio));
		pinchDistance_ = 0;

		bool IsOn(Point finger)
		{
			Point local = ToLocal(finger.X, finger.Y);
			return c.Contains(local.X, local.Y, last_.IsMouse);
		}

		void Insert(int type, int pinch)
		{
			TouchEvent evt = CreateTouchEvent(type, c);
			evt.pinch = pinch;
			evt.pinchPointBegin_ = pinchStartPoint_;
			evt.pinchPointNow_ = pinchPointer_;
			taskBuffer_.Insert(place++, evt);
		}
	}
}
