using System.Collections.Generic;
using System.Numerics;
using Host;
using zorva.common.cfg;
using zorva.vessa.util;

namespace zorva.vessa.ui;

// From drawing coordinates to pixels of the target: a point passes the pushed matrices, the newest first, then the origin
// is added, the scale applied, and the render rectangle's corner added.
public partial class Graphics
{
	private readonly float[] GetRenderRect_result = new float[4];
	private readonly Stack<Vector2> originStack_ = new();
	private readonly List<Matrix3x2> localMatrixStack_ = [];
	private readonly Stack<LocalCoordinate> localCoordinates_ = new();
	private readonly Stack<RenderMatrix> renderMatrices_ = new();

	/// <summary>In pixels of the target.</summary>
	private PixelRect renderRect_;
	private float scale_;
	private float originX_;
	private float originY_;
	private Matrix3x2 worldMatrix_;

	/// <summary>From drawing coordinates to pixels of the target.</summary>
	private Matrix3x2 screenMatrix_;

	/// <summary>A frame whose translation stands below the matrices that were pushed since the frame before it.</summary>
	/// <param name="Begin">Where the next matrix is pushed.</param>
	/// <param name="Index">Where the frame's own translation stands.</param>
	private readonly record struct LocalCoordinate(int Begin, int Index);

	/// <summary>What <see cref="EndRenderMatrix"/> puts back.</summary>
	private readonly record struct RenderMatrix(bool Moved, bool Local, Matrix3x2 World);

	/// <summary>Adds to the coordinates of everything that is drawn.</summary>
	public void SetOrigin(float x, float y)
	{
		(originX_, originY_) = (x, y);
		UpdateWorldMatrix();
	}

	public int GetOriginX() => (int)originX_;

	public int GetOriginY() => (int)originY_;

	public float GetOriginFX() => originX_;

	public float GetOriginFY() => originY_;

	public void PushOrigin() => originStack_.Push(new Vector2(originX_, originY_));

	/// <param name="concat">Add to the present origin instead of replacing it.</param>
	public void PushOrigin(float x, float y, bool concat)
	{
		PushOrigin();
		if (concat)
			SetOrigin(originX_ + x, originY_ + y);
		else
			SetOrigin(x, y);
	}

	public void PopOrigin()
	{
		if (originStack_.TryPop(out Vector2 origin))
			SetOrigin(origin.X, origin.Y);
	}

	/// <summary>Enlarges everything that is drawn. The render rectangle keeps its pixels.</summary>
	/// <param name="percent">100 is one pixel a pixel.</param>
	public void Scale(float percent)
	{
		scale_ = percent;
		UpdateWorldMatrix();
	}

	public float GetScale() => scale_;

	/// <summary>Limits drawing to a rectangle, given from the target's corner, and puts the origin in its corner.</summary>
	public void SetRenderRect(float x, float y, float w, float h) =>
		SetRenderRect(new PixelRect(ToPixels(x), ToPixels(y), ToPixels(w), ToPixels(h)));

	public void ClearRenderRect() => SetRenderRect(new PixelRect(0, 0, width_, height_));

	/// <summary>The clip: x, y, width and height in pixels of the target. It is the same array every time.</summary>
	public float[] GetRenderRect()
	{
		GetRenderRect_result[0] = clipRect_.X;
		GetRenderRect_result[1] = clipRect_.Y;
		GetRenderRect_result[2] = clipRect_.Width;
		GetRenderRect_result[3] = clipRect_.Height;
		return GetRenderRect_result;
	}

	/// <summary>Darkens the target by half and limits drawing to a rectangle in its middle.</summary>
	public void Screen(int w, int h)
	{
		Matrix3x2 world = worldMatrix_;
		worldMatrix_ = Matrix3x2.Identity;
		UpdateScreenMatrix();
		SetRenderMode(OP_ADD, 128, 127);
		SetColor(BLACK);
		FillRect(0, 0, width_, height_);
		SetRenderMode();
		worldMatrix_ = world;
		SetRenderRect((width_ - w) / 2, (height_ - h) / 2, w, h);
	}

	/// <param name="m">Null for none, to be set by <see cref="SetMatrix"/>.</param>
	public void PushMatrix(Matrix m)
	{
		localMatrixStack_.Add(m?.mtx_ ?? Matrix3x2.Identity);
		UpdateScreenMatrix();
	}

	public void PopMatrix()
	{
		if (localMatrixStack_.Count > 0)
			localMatrixStack_.RemoveAt(localMatrixStack_.Count - 1);
		else if (Config.PRINT)
			Log.Info("PopMatrix の呼び出し回数が PushMatrix を超えています", null);
		UpdateScreenMatrix();
	}

	/// <summary>Replaces the matrix that was pushed last, or that of the whole drawing.</summary>
	public void SetMatrix(Matrix m)
	{
		Matrix3x2 matrix = m?.mtx_ ?? Matrix3x2.Identity;
		if (localMatrixStack_.Count > 0)
			localMatrixStack_[^1] = matrix;
		else
			worldMatrix_ = matrix;
		UpdateScreenMatrix();
	}

	/// <summary>Copies the matrix that was pushed last, or that of the whole drawing.</summary>
	/// <param name="dst">Null for a new one.</param>
	public Matrix GetMatrix(Matrix dst = null) =>
		CopyMatrix(localMatrixStack_.Count > 0 ? localMatrixStack_[^1] : worldMatrix_, dst);

	/// <summary>All pushed matrices in one.</summary>
	/// <inheritdoc cref="GetMatrix"/>
	public Matrix GetLocalMatrix(Matrix dst = null) => CopyMatrix(GetLocalProduct(localMatrixStack_.Count), dst);

	/// <summary>From drawing coordinates to pixels of the target.</summary>
	/// <inheritdoc cref="GetMatrix"/>
	public Matrix GetScreenMatrix(Matrix dst = null) => CopyMatrix(screenMatrix_, dst);

	public void InsertMatrix(int index, Matrix m) => InsertMatrix(index, m?.mtx_ ?? Matrix3x2.Identity);

	public void RemoveMatrix(int index)
	{
		localMatrixStack_.RemoveAt(index);
		UpdateScreenMatrix();
	}

	public void ClearLocalMatrix()
	{
		localMatrixStack_.Clear();
		UpdateScreenMatrix();
	}

	/// <summary>Is a matrix pushed or a local frame open?</summary>
	public bool CheckLocalMatrix() => localMatrixStack_.Count > 0 || CheckLocalCoordinate();

	/// <summary>Is a local frame open?</summary>
	public bool CheckLocalCoordinate() => localCoordinates_.Count > 0;

	/// <summary>
	/// Opens a frame with its origin at a point: the matrices that were pushed since the frame before it act about that
	/// point now.
	/// </summary>
	public void BeginLocalCoordination(float x = 0, float y = 0)
	{
		int index = localCoordinates_.TryPeek(out LocalCoordinate outer) ? outer.Begin : 0;
		InsertMatrix(index, Matrix3x2.CreateTranslation(x, y));
		localCoordinates_.Push(new LocalCoordinate(localMatrixStack_.Count, index));
	}

	/// <summary>Does so only while matrices are in force, and then moves the point into the frame: it becomes (0, 0).</summary>
	public void BeginLocalCoordination(ref float x, ref float y)
	{
		if (!CheckLocalMatrix())
			return;
		BeginLocalCoordination(x, y);
		x = y = 0;
	}

	/// <inheritdoc cref="BeginLocalCoordination(ref float, ref float)"/>
	public void BeginLocalCoordination(ref float x)
	{
		float y = 0;
		BeginLocalCoordination(ref x, ref y);
	}

	/// <inheritdoc cref="BeginLocalCoordination(ref float, ref float)"/>
	public void BeginLocalCoordination(ref int x, ref int y)
	{
		if (!CheckLocalMatrix())
			return;
		BeginLocalCoordination(x, y);
		x = y = 0;
	}

	/// <inheritdoc cref="BeginLocalCoordination(ref float, ref float)"/>
	public void BeginLocalCoordination(ref int x)
	{
		int y = 0;
		BeginLocalCoordination(ref x, ref y);
	}

	public void EndLocalCoordination()
	{
		if (localCoordinates_.TryPop(out LocalCoordinate frame))
			RemoveMatrix(frame.Index);
	}

	/// <summary>
	/// Stands before each primitive: while matrices are in force, moves the primitive's position into the transform, so that
	/// they act about it. The position is (0, 0) then.
	/// </summary>
	/// <returns>Are matrices in force?</returns>
	public bool BeginRenderMatrix(ref float x, ref float y)
	{
		if (!CheckLocalMatrix())
			return false;
		bool moved = x != 0 || y != 0;
		bool local = moved && CheckLocalCoordinate();
		renderMatrices_.Push(new RenderMatrix(moved, local, worldMatrix_));
		if (local)
			BeginLocalCoordination(x, y);
		else if (moved)
		{
			worldMatrix_ = Matrix3x2.CreateTranslation(x, y) * worldMatrix_;
			UpdateScreenMatrix();
		}
		x = y = 0;
		return true;
	}

	public void EndRenderMatrix()
	{
		if (!renderMatrices_.TryPop(out RenderMatrix before) || !before.Moved)
			return;
		worldMatrix_ = before.World;
		if (before.Local)
			EndLocalCoordination();
		else
			UpdateScreenMatrix();
	}

	/// <summary>A point in pixels of the target.</summary>
	public Vector2 GetTransPoint(float x, float y) => Vector2.Transform(new Vector2(x, y), screenMatrix_);

	/// <summary>
	/// A rectangle in pixels of the target. Only its left top and right bottom corners are mapped, so a turned one isn't
	/// enclosed.
	/// </summary>
	public void GetTransRect(float x, float y, float width, float height, RectangleF dst)
	{
		Vector2 start = GetTransPoint(x, y);
		Vector2 end = GetTransPoint(x + width, y + height);
		dst.Set(start.X, start.Y, end.X, end.Y);
	}

	private static Matrix CopyMatrix(in Matrix3x2 matrix, Matrix dst)
	{
		dst ??= new Matrix();
		dst.mtx_ = matrix;
		return dst;
	}

	private int ToPixels(float value) => (int)(scale_ * value / 100 + 0.01f);

	private void SetRenderRect(PixelRect rect)
	{
		renderRect_ = rect;
		SetOrigin(0, 0);
		ClearClip();
	}

	private void InsertMatrix(int index, in Matrix3x2 matrix)
	{
		localMatrixStack_.Insert(index, matrix);
		UpdateScreenMatrix();
	}

	private void UpdateWorldMatrix()
	{
		float scale = scale_ / 100;
		worldMatrix_ = new Matrix3x2(
			scale, 0, 0, scale, originX_ * scale + renderRect_.X, originY_ * scale + renderRect_.Y);
		UpdateScreenMatrix();
	}

	private void UpdateScreenMatrix() => screenMatrix_ = GetLocalProduct(localMatrixStack_.Count) * worldMatrix_;

	/// <summary>The first so many pushed matrices in one.</summary>
	private Matrix3x2 GetLocalProduct(int count)
	{
		Matrix3x2 product = Matrix3x2.Identity;
		for (int i = 0; i < count; i++)
			product = localMatrixStack_[i] * product;
		return product;
	}
}
