using System;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace zorva.framework.savedata;

/// <summary>A record is whole, but what it says makes no sense.</summary>
/// <param name="record">The name of its file.</param>
/// <param name="part">What was being read.</param>
/// <param name="cause">What is wrong there.</param>
public class SaveException(string record, string part, Exception cause)
	: ZorvaException($"{record}: {part}: {cause.Message}", $"{Language.LT("データが壊れています。")}<br>{record} ({part})", cause);
