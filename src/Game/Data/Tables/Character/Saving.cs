/*
 * Sets up a character's belongings for a new game, and writes and reads its progress. OnSerialize
 * and OnDeserialize mirror each other field by field, with counts ahead of the lists, so a change
 * to one needs the same change in the other and a check of the version for older saves.
 */
using System.Linq;
using java.io;
using savedata;
using zorva.vessa.util;

namespace data;

// What a game begins with, and what it keeps. A saved game may name things that the tables no longer have; it does without them.
public partial class Character
{
	public override void OnNewGame()
	{
		boushi_ = BoushiData.Find(initBoushi_);
		kaban_ = KabanData.Find(initKaban_);
		// OfType drops the nulls of ids that aren't found. The list is filled without AddKounyuu,
		// so no wish is counted and no effect starts.
		syozi_ = [.. initUrimono_.Select(UrimonoData.Find).OfType<UrimonoData>()];
		kounyuuRireki_ = [];
		base.OnNewGame();
	}

	public override void OnSerialize(OutputStream stream)
	{
		base.OnSerialize(stream);
		// -1 stands for no hat.
		StreamUtil.WriteInt(stream, boushi_?.id_ ?? -1);
		StreamUtil.WriteInt(stream, kaban_?.id_ ?? -1);
		StreamUtil.WriteInt(stream, EffectFrame);
		StreamUtil.WriteInt(stream, RaijyouNum);
		StreamUtil.WriteInt(stream, manzokuNum_);
		StreamUtil.WriteInt(stream, manzoku_);
		StreamUtil.WriteInt(stream, tensyon_);
		StreamUtil.WriteInt(stream, auraFrame_);
		StreamUtil.WriteInt(stream, syozi_.Count);
		foreach (UrimonoData goods in syozi_)
			StreamUtil.WriteInt(stream, goods.id_);
		StreamUtil.WriteInt(stream, kounyuuRireki_.Count);
		foreach (Kounyuu purchase in kounyuuRireki_)
			purchase.Serialize(stream);
		StreamUtil.WriteInt(stream, randomSeed_);
	}

	public override void OnDeserialize(InputStream stream)
	{
		base.OnDeserialize(stream);
		// The id is read in any case; if no row is found, the hat that it has stays.
		boushi_ = BoushiData.Find(StreamUtil.ReadInt(stream)) ?? boushi_;
		kaban_ = KabanData.Find(StreamUtil.ReadInt(stream)) ?? kaban_;
		EffectFrame = StreamUtil.ReadInt(stream);
		RaijyouNum = StreamUtil.ReadInt(stream);
		manzokuNum_ = StreamUtil.ReadInt(stream);
		manzoku_ = StreamUtil.ReadInt(stream);
		tensyon_ = StreamUtil.ReadInt(stream);
		auraFrame_ = StreamUtil.ReadInt(stream);
		syozi_ = [];
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			// The id is read before it is judged, so an unknown one costs only itself: of three
			// goods with one unknown, two remain.
			if (UrimonoData.Find(StreamUtil.ReadInt(stream)) is { } goods)
				syozi_.Add(goods);
		}
		// Saves from before this version hold neither purchases nor the seed. Reading on would
		// take the data that follows for them.
		if (S.SavedataVersion < SaveData.VERSION_PURCHASES)
			return;
		for (int count = StreamUtil.ReadInt(stream); count > 0; count--)
		{
			Kounyuu purchase = new();
			purchase.Deserialize(stream);
			if (purchase.urimono_ != null)
				kounyuuRireki_.Add(purchase);
		}
		randomSeed_ = StreamUtil.ReadInt(stream);
	}
}
