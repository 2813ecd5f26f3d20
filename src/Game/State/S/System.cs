/*
 * Gives the values of the current system record names, so that callers needn't know their places
 * in its arrays. Each named property returns a reference to a slot of ints, lngs, strs or bins, so
 * assigning to it writes straight into the record; nothing here stores the record. Inside S, the
 * name System means this class, so the namespace has to be written global::System there.
 */
using savedata;
using zorva.framework.savedata;

public static partial class S
{
	/// <summary>The values that are saved beside the games. <see cref="SystemData"/> says what they mean.</summary>
	public static class System
	{
		/// <summary>
		/// Looked up on each access, so a new record is seen at once. The cast lets null through,
		/// but throws for a record of another type.
		/// </summary>
		public static SystemData Current => (SystemData)ZvSystemData.Current;

		// Null before the record was loaded or made.
		public static int[] ints => Current?.ints;
		public static long[] lngs => Current?.lngs;
		public static string[] strs => Current?.strs;
		public static byte[][] bins => Current?.bins;

		/// <summary>
		/// While there is no record, ints is null and this throws, for reading as for writing; test
		/// Current first. A reference that is kept in a ref local goes on pointing into the old
		/// array once another record takes over.
		/// </summary>
		public static ref int Flag => ref ints[SystemData.SYSSAVEI_FLAG];
		public static ref int Dlcnt => ref ints[SystemData.SYSSAVEI_DLCNT];
		public static ref int BgmLevel => ref ints[SystemData.SYSSAVEI_BGM_LEVEL];
		public static ref int SeLevel => ref ints[SystemData.SYSSAVEI_SE_LEVEL];
		public static ref int Save1Date => ref ints[SystemData.SYSSAVEI_SAVE1_DATE];
		public static ref int Save2Date => ref ints[SystemData.SYSSAVEI_SAVE2_DATE];
		public static ref int Auto1Date => ref ints[SystemData.SYSSAVEI_AUTO1_DATE];
		public static ref int Auto2Date => ref ints[SystemData.SYSSAVEI_AUTO2_DATE];
		public static ref int CurrentSave => ref ints[SystemData.SYSSAVEI_CURRENT_SAVE];
		public static ref int OpenHighspeed => ref ints[SystemData.SYSSAVEI_OPEN_HIGHSPEED];
		public static ref int ScreenOrientation => ref ints[SystemData.SYSSAVEI_SCREEN_ORIENTATION];
		public static ref int Currency => ref ints[SystemData.SYSSAVEI_CURRENCY];
		public static ref int Padmode => ref ints[SystemData.SYSSAVEI_PADMODE];
		public static ref int ReviewOnegai => ref ints[SystemData.SYSSAVEI_REVIEW_ONEGAI];

		/// <summary>
		/// The letter before the underscore names the array: SYSSAVEL_ belongs to lngs, as
		/// SYSSAVEI_ does to ints. An index of the wrong kind would reach another value or fall
		/// outside the array.
		/// </summary>
		public static ref long Highscore => ref lngs[SystemData.SYSSAVEL_HIGHSCORE];
		public static ref long NetHighscore => ref lngs[SystemData.SYSSAVEL_NET_HIGHSCORE];
		public static ref long MoneyHighscore => ref lngs[SystemData.SYSSAVEL_MONEY_HIGHSCORE];
		public static ref long MoneyNetHighscore => ref lngs[SystemData.SYSSAVEL_MONEY_NET_HIGHSCORE];

		public static ref string strName => ref strs[SystemData.SYSSAVES_NAME];
		public static ref string strSave1Name => ref strs[SystemData.SYSSAVES_SAVE1_NAME];
		public static ref string strSave2Name => ref strs[SystemData.SYSSAVES_SAVE2_NAME];
		public static ref string strAuto1Name => ref strs[SystemData.SYSSAVES_AUTO1_NAME];
		public static ref string strAuto2Name => ref strs[SystemData.SYSSAVES_AUTO2_NAME];
		public static ref string strSave1Money => ref strs[SystemData.SYSSAVES_SAVE1_MONEY];
		public static ref string strSave2Money => ref strs[SystemData.SYSSAVES_SAVE2_MONEY];
		public static ref string strAuto1Money => ref strs[SystemData.SYSSAVES_AUTO1_MONEY];
		public static ref string strAuto2Money => ref strs[SystemData.SYSSAVES_AUTO2_MONEY];
		public static ref string strError => ref strs[SystemData.SYSSAVES_ERROR];
		public static ref string strHighscoreName => ref strs[SystemData.SYSSAVES_HIGHSCORE_NAME];
		public static ref string strMoneyHighscoreName => ref strs[SystemData.SYSSAVES_MONEY_HIGHSCORE_NAME];

		/// <summary>
		/// Assigning replaces the whole block in its slot, while writing to one of its bytes
		/// changes the array that the record already holds.
		/// </summary>
		public static ref byte[] binCharas => ref bins[SystemData.SYSSAVEB_CHARAS];
		public static ref byte[] binHikitsugi => ref bins[SystemData.SYSSAVEB_HIKITSUGI];
	}
}
