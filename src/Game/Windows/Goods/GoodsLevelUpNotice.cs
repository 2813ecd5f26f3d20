namespace form;

/// <summary>Tells that goods have got better.</summary>
internal sealed class GoodsLevelUpNotice : UnfinishedWindow;
