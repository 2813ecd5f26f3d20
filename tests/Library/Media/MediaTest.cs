/*
 * Clears the static picture state after each test; naming IDisposable again makes xUnit's call
 * land in this Dispose, which runs the hidden base one last.
 */
using System;
using zorva.vessa.ui;

namespace Library.Tests.Media;

/// <summary>Leaves no picture, atlas or limit behind.</summary>
public abstract class MediaTest : ApplicationTest, IDisposable
{
	public new void Dispose()
	{
		foreach (Image image in Image.All)
			image.Dispose();
		ImageAtlasManager.GetInstance().Dispose();
		Image.SetSourceImageMaxCount(0);
		Image.SetSourceImageMaxPixels(0);
		Image.SetSourceImageValidateFrames(0);
		base.Dispose();
	}
}
