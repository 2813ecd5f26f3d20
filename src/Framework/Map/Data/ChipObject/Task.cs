using System;
using java.io;
using zorva.vessa.type;
using zorva.vessa.util;

namespace zorva.framework.map.data;

public partial class ChipObject
{
	/// <summary>A command to a part of a building.</summary>
	public class Task
	{
		// What follows the number in the parameters stands at the methods that make commands.
		public const int ID_WAIT = 0;
		public const int ID_SEB = 1;
		public const int ID_FRAME = 2;
		public const int ID_SHOW = 3;
		public const int ID_RESET = 4;
		public const int ID_ALPHA = 5;
		public const int ID_RESET_ALL = 6;
		public const int ID_PARAMETER = 7;

		// These go to another part of the building, whose place among the parts comes first.
		public const int ID_OBJECT_SEB = 8;
		public const int ID_OBJECT_FRAME = 9;
		public const int ID_OBJECT_SHOW = 10;
		public const int ID_OBJECT_RESET = 11;
		public const int ID_OBJECT_ALPHA = 12;
		public const int ID_OFFSET = 13;
		public const int ID_OBJECT_OFFSET = 14;

		/// <summary>The name of the value that a command sets.</summary>
		private readonly string key_;
		private readonly int[] param_;

		/// <summary>The updates that it has taken.</summary>
		private int frame_;

		public Task(int[] param) => param_ = param;

		public Task(InputStream stream)
		{
			key_ = StreamUtil.ReadString(stream);
			frame_ = StreamUtil.ReadInt(stream);
			param_ = StreamUtil.ReadArray<int[]>(stream, 4);
		}

		private Task(string key, int[] param)
			: this(param) =>
			key_ = key;

		internal enum State
		{
			/// <summary>It goes on with the next update.</summary>
			Running,

			/// <summary>The next command follows at once.</summary>
			Done,

			/// <summary>The next command follows with the next update.</summary>
			Last,
		}

		/// <param name="wait">In updates.</param>
		public static Task Wait(int wait) => new([ID_WAIT, wait]);

		public static Task SetSeb(int seb) => new([ID_SEB, seb]);

		public static Task SetFrame(int frame) => new([ID_FRAME, frame]);

		/// <param name="show">1 to show it.</param>
		public static Task SetShow(int show) => new([ID_SHOW, show]);

		public static Task Reset() => new([ID_RESET]);

		/// <summary>Fades it.</summary>
		/// <param name="length">In updates.</param>
		public static Task SetAlpha(int alpha, int length) => new([ID_ALPHA, 0, alpha, length]);

		/// <summary>Resets all parts of the building and forgets its values.</summary>
		public static Task ResetAll() => new([ID_RESET_ALL]);

		/// <summary>Sets a value of the building.</summary>
		public static Task SetParameter(string key, int value) => new(key, [ID_PARAMETER, value]);

		public static Task SetObjectSeb(int id, int seb) => new([ID_OBJECT_SEB, id, seb]);

		public static Task SetObjectFrame(int id, int frame) => new([ID_OBJECT_FRAME, id, frame]);

		/// <inheritdoc cref="SetShow"/>
		public static Task SetObjectShow(int id, int show) => new([ID_OBJECT_SHOW, id, show]);

		public static Task ObjectReset(int id) => new([ID_OBJECT_RESET, id]);

		/// <inheritdoc cref="SetAlpha"/>
		public static Task SetObjectAlpha(int id, int alpha, int length) => new([ID_OBJECT_ALPHA, id, 0, alpha, length]);

		public static Task SetOffset(int x, int y, int h) => new([ID_OFFSET, x, y, h]);

		public static Task SetObjectOffset(int id, int x, int y, int h) => new([ID_OBJECT_OFFSET, id, x, y, h]);

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteString(stream, key_);
			StreamUtil.WriteInt(stream, frame_);
			StreamUtil.WriteArray(stream, param_, 4);
		}

		/// <summary>Does an update of it.</summary>
		/// <param name="part">The part that it was given to.</param>
		internal State Do(ChipObject part)
		{
			int id = param_[0];
			bool other = id is >= ID_OBJECT_SEB and <= ID_OBJECT_ALPHA or ID_OBJECT_OFFSET;
			ChipObject target = other ? part.building_?.FindObject(param_[1]) : part;
			Span<int> values = param_.AsSpan(other ? 2 : 1);
			switch (id)
			{
				case ID_WAIT:
					return Pass(values[0]);
				case ID_SEB or ID_OBJECT_SEB:
					target?.Seb = values[0];
					return State.Done;
				case ID_FRAME or ID_OBJECT_FRAME:
					target?.Frame = values[0];
					return State.Done;
				case ID_SHOW or ID_OBJECT_SHOW:
					target?.Show = values[0] == 1;
					return State.Done;
				case ID_OFFSET or ID_OBJECT_OFFSET:
					target?.Offset = new Point(values[0], values[1], values[2]);
					return State.Done;
				case ID_ALPHA or ID_OBJECT_ALPHA:
					if (target == null)
						return State.Done;
					if (frame_ == 0)
						values[0] = target.Alpha;
					target.Alpha = Graph.Easing(values[0], values[1], values[2], frame_, 0);
					return Pass(values[2]);
				case ID_RESET or ID_OBJECT_RESET:
					target?.Reset();
					return State.Last;
				case ID_RESET_ALL:
					part.building_?.ResetObjects();
					return State.Last;
				case ID_PARAMETER:
					part.building_?.SetParameter(key_, values[0]);
					return State.Last;
				default:
					return State.Done;
			}
		}

		/// <param name="length">The updates that it takes, before the one in which the next command follows.</param>
		private State Pass(int length)
		{
			if (frame_ >= length)
				return State.Done;
			frame_++;
			return State.Running;
		}
	}
}
