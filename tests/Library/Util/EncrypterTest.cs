/*
 * Checks the XOR coding, checksums and send format that the library uses for its data. The key,
 * its stack and Config.PACK_KEY are static, so xunit's call of Dispose after each test puts them
 * back for the next. CurrentKey makes the hidden key visible to the stack test by encoding a zero
 * byte.
 */
using System;
using System.IO;
using System.Text;
using Xunit;
using zorva.common.cfg;
using zorva.vessa.util;

namespace Library.Tests.Util;

public sealed class EncrypterTest : IDisposable
{
	public void Dispose()
	{
		Encrypter.SetEncryptionKey(new byte[1]);
		Config.PACK_KEY = null;
	}

	[Theory]
	[InlineData("", 0)]
	[InlineData("\0", 0xFF000000)]
	[InlineData("abc", 0x359A67D0)]
	[InlineData("hello", 0x22CF41E9)]
	public void ChecksumsAreFixed(string text, long checksum) =>
		Assert.Equal(checksum, CRC64.GetValue(Encoding.ASCII.GetBytes(text)));

	[Fact]
	public void AChecksumIsTheSameInOneGoAndByteByByte()
	{
		byte[] data = new byte[1003];
		new Random(1).NextBytes(data);
		// Update works on the raw running value. GetValue starts from all ones and inverts at the
		// end, hence the XOR below.
		long crc = 0xFFFFFFFF;
		foreach (byte value in data)
			crc = CRC64.Update(crc, [value], 1);
		Assert.Equal(crc ^ 0xFFFFFFFF, CRC64.GetValue(data));
	}

	[Theory]
	[InlineData(1)]
	[InlineData(3)]
	[InlineData(44)]
	public void TheKeyRepeatsThroughLongData(int length)
	{
		// Zero data turns into the key itself. 5003 is no multiple of 3 or 44, so the last
		// repetition is cut short.
		byte[] key = new byte[length];
		byte[] data = new byte[5003];
		new Random(length).NextBytes(key);
		Encrypter.Encode(data, key);
		for (int i = 0; i < data.Length; i++)
			Assert.Equal(key[i % length], data[i]);
	}

	[Fact]
	public void TheKeyRepeats()
	{
		byte[] data = [1, 2, 3];
		Encrypter.Encode(data);
		Assert.Equal([1, 2, 3], data);
		// As a byte, -1 is 0xFF: 1 becomes 0xFE, 2 meets 0, and 3 meets 0xFF again, giving 0xFC.
		Encrypter.Encode(data, new sbyte[] { -1, 0 });
		Assert.Equal([0xFE, 2, 0xFC], data);
		Encrypter.Decode(data, new byte[] { 0xFF, 0 });
		Assert.Equal([1, 2, 3], data);
	}

	[Fact]
	public void KeysAreStackedAndRemembered()
	{
		Encrypter.SetEncryptionKey([1]);
		Encrypter.PushEncryptionKey([2]);
		Assert.Equal(2, CurrentKey());
		Encrypter.BackupKey();
		Encrypter.PopEncryptionKey();
		// One pop more than there were pushes leaves the base key in place.
		Encrypter.PopEncryptionKey();
		Assert.Equal(1, CurrentKey());
		Encrypter.PushEncryptionKey([3]);
		// Setting a key also drops the pushed ones, so the next pop finds nothing older. The
		// backup of key 2 survives this.
		Encrypter.SetEncryptionKey([4]);
		Encrypter.PopEncryptionKey();
		Assert.Equal(4, CurrentKey());
		Encrypter.RestoreKey();
		Assert.Equal(2, CurrentKey());
	}

	[Fact]
	public void APackForTheCompanionAppComesBack()
	{
		// Without a pack key nothing is packed.
		Assert.Throws<InvalidOperationException>(() => IntentUtil.PackSendData([1]));
		Config.PACK_KEY = [0x04030201, 0x08070605];
		// Compressed, the data begins with a zero byte behind the eight bytes of its checksum.
		byte[] text = Convert.FromBase64String(IntentUtil.PackSendData([7, 7]));
		Assert.Equal([1, 2, 3, 4], text[..4]);
		foreach (byte[] data in new byte[][] { [], [7, 7, 1], new byte[1000] })
			Assert.Equal(data, IntentUtil.UnpackReceivedData(IntentUtil.PackSendData(data)));

		// One flipped bit in the last byte is enough for the data to be refused.
		text[^1] ^= 1;
		Assert.Throws<InvalidDataException>(() => IntentUtil.UnpackReceivedData(Convert.ToBase64String(text)));
		Assert.ThrowsAny<Exception>(() => IntentUtil.UnpackReceivedData("no Base64!"));
	}

	private static byte CurrentKey()
	{
		byte[] data = [0];
		Encrypter.Encode(data);
		return data[0];
	}
}
