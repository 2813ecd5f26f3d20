/*
 * Registers the defaults and setters for frame rate, game pad, map density and save backups; all
 * are applied in OnCreate, since none is added with onCreate: false.
 */
using zorva.framework.component;
using zorva.framework.form;
using zorva.framework.savedata;
using zorva.framework.view;

namespace zorva.framework.host;

/// <summary>How the game runs.</summary>
public sealed class ZorvaGameInterface : InterfaceBase
{
	protected override void OnInitFieldAccessor()
	{
		Add("frameRate", 20, value => FormManager.GetInstance().FrameRate = value);
		Add("fullPad", true, value => ZvGamePad.FullPad = value);
		Add("density", 1, value => WorldComponent.DefaultDensity = value);
		Add("backup", true, value => ZvSaveManager.UseBackup = value);
	}
}
