using data;
using game;
using java.io;
using zorva.framework.world.objects;
using zorva.vessa.util;

namespace map;

// How it is saved.
public partial class Building
{
	// The versions of games from which on there are the takings of shelves, those of other things in the shop, and new facilities.
	private const int SHELF_TAKINGS_VERSION = 2;
	private const int SHOP_TAKINGS_VERSION = 3;
	private const int RECENTLY_BUILT_VERSION = 4;

	/// <summary>From here on all have takings, so that they can be read without their models.</summary>
	private const int TAKINGS_VERSION = 8;

	public override void OnSerialize(OutputStream stream)
	{
		StreamUtil.WriteLong(stream, WorldObject.GetId(Owner));
		StreamUtil.WriteInt(stream, BuildEffectTime);
		StreamUtil.WriteInt(stream, RemoveEffectTime);
		StreamUtil.WriteLong(stream, TentBuildTimeMax);
		StreamUtil.WriteLong(stream, TentBuildTime);
		StreamUtil.WriteInt(stream, (int)TentState);
		StreamUtil.WriteBoolean(stream, michiganai_);
		StreamUtil.WriteInt(stream, salesMonth_);
		StreamUtil.WriteInt(stream, salesYear_);
		StreamUtil.WriteInt(stream, salesNumMonth_);
		StreamUtil.WriteInt(stream, salesNumYear_);
		StreamUtil.WriteInt(stream, zaikoNum);
		StreamUtil.WriteBoolean(stream, shiire_);
		StreamUtil.WriteInt(stream, urimono_?.id_ ?? -1);
		StreamUtil.WriteInt(stream, syokubutsuId_);
		StreamUtil.WriteInt(stream, tip_);
		StreamUtil.WriteInt(stream, tipAmount_);
		StreamUtil.WriteInt(stream, recentlyBuild_);
	}

	/// <summary>Goods that the table has lost leave a shelf empty. Neighbours are looked at when the whole map is there.</summary>
	public override void OnDeserialize(InputStream stream)
	{
		long owner = StreamUtil.ReadLong(stream);
		BuildEffectTime = StreamUtil.ReadInt(stream);
		RemoveEffectTime = StreamUtil.ReadInt(stream);
		TentBuildTimeMax = StreamUtil.ReadLong(stream);
		TentBuildTime = StreamUtil.ReadLong(stream);
		TentState = (TENT_STATE)StreamUtil.ReadInt(stream);
		michiganai_ = StreamUtil.ReadBoolean(stream);
		salesMonth_ = StreamUtil.ReadInt(stream);
		salesYear_ = StreamUtil.ReadInt(stream);
		salesNumMonth_ = StreamUtil.ReadInt(stream);
		salesNumYear_ = StreamUtil.ReadInt(stream);
		zaikoNum = StreamUtil.ReadInt(stream);
		shiire_ = StreamUtil.ReadBoolean(stream);
		urimono_ = UrimonoData.Find(StreamUtil.ReadInt(stream));
		syokubutsuId_ = ChipModel.Find(StreamUtil.ReadInt(stream))?.id_ ?? -1;
		if (HasTakings(S.SavedataVersion))
		{
			tip_ = StreamUtil.ReadInt(stream);
			tipAmount_ = StreamUtil.ReadInt(stream);
		}
		if (S.SavedataVersion >= RECENTLY_BUILT_VERSION)
			recentlyBuild_ = StreamUtil.ReadInt(stream);
		StreamUtil.AddFinalDeserialize(() => Owner = map_.World.GetObject(owner) as Human);
	}

	/// <summary>Did a version of the game save them?</summary>
	private bool HasTakings(int version) => version >= TAKINGS_VERSION || Model.category_ switch
	{
		ChipModel.CATEGORY_03 => version >= SHELF_TAKINGS_VERSION,
		ChipModel.CATEGORY_04 => version >= SHOP_TAKINGS_VERSION,
		_ => false,
	};
}
