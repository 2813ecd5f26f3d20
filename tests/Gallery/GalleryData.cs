/*
 * Starts the engine with an InputPage when it is constructed.
 */
using zorva.framework;

namespace Gallery;

internal sealed class GalleryData : ZvAppData
{
	public GalleryData() => ZorvaEngine.GetInstance().Start(new InputPage());
}
