using System;
using java.io;
using zorva.vessa.util;

namespace zorva.vessa.system;

public abstract partial class ZorvaBase
{
	/// <summary>A request that was put off.</summary>
	internal sealed class ConnectTask
	{
		private const int LIMIT_MAX = 100;
		private const int UNLIMITED = -1;

		/// <summary>When it was put off, in milliseconds of the trusted clock.</summary>
		private readonly long time_;
		private readonly int countMax_;
		private readonly int dayMax_;

		/// <summary>Failures so far.</summary>
		private int count_;

		public ConnectTask(string url, byte[] body, int count, int day)
		{
			(Url, Body) = (url, body);
			(countMax_, dayMax_) = (Math.Min(count, LIMIT_MAX), Math.Min(day, LIMIT_MAX));
			time_ = ClockTime.GetTime();
		}

		public ConnectTask(InputStream stream)
		{
			Url = StreamUtil.ReadString(stream);
			Body = StreamUtil.ReadBoolean(stream) ? StreamUtil.Read(stream, true) : null;
			time_ = StreamUtil.ReadLong(stream);
			count_ = StreamUtil.ReadByte(stream);
			dayMax_ = StreamUtil.ReadByte(stream);
			countMax_ = StreamUtil.ReadByte(stream);
		}

		public string Url { get; }

		/// <summary>What is posted; null for nothing.</summary>
		public byte[] Body { get; }

		/// <summary>Counts a failure.</summary>
		/// <returns>Is it worth another attempt?</returns>
		public bool CanRetry()
		{
			count_ = Math.Min(count_ + 1, LIMIT_MAX);
			long days = (ClockTime.GetTime() - time_) / (long)TimeSpan.MillisecondsPerDay;
			return (dayMax_ == UNLIMITED || days < dayMax_) && (countMax_ == UNLIMITED || count_ < countMax_);
		}

		public void Serialize(OutputStream stream)
		{
			StreamUtil.WriteString(stream, Url);
			StreamUtil.WriteBoolean(stream, Body != null);
			if (Body != null)
				StreamUtil.Write(stream, Body, true);
			StreamUtil.WriteLong(stream, time_);
			StreamUtil.WriteByte(stream, (sbyte)count_);
			StreamUtil.WriteByte(stream, (sbyte)dayMax_);
			StreamUtil.WriteByte(stream, (sbyte)countMax_);
		}
	}
}
