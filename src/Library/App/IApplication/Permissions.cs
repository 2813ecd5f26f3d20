using zorva.vessa.native;

namespace zorva.vessa.ui;

// A phone asks its owner before a program may do some things. A desktop asks nobody, so whoever requests a permission has it.
public abstract partial class IApplication
{
	public delegate void OnRequestPermissionResult(bool granted);

	public enum Permissions
	{
		WRITE_EXTERNAL_STORAGE = 0,
	}

	/// <summary>What a phone calls it.</summary>
	public static string GetPermissionName(Permissions p) =>
		p == Permissions.WRITE_EXTERNAL_STORAGE ? "android.permission.WRITE_EXTERNAL_STORAGE" : "";

	/// <param name="permission">What is to be permitted.</param>
	/// <param name="method">Hears the answer on the main thread, while the caller waits; may be null.</param>
	public void RequestPermission(Permissions permission, OnRequestPermissionResult method) =>
		RequestPermission(GetPermissionName(permission), method);

	/// <inheritdoc cref="RequestPermission(Permissions, OnRequestPermissionResult)"/>
	public void RequestPermission(string permission, OnRequestPermissionResult method)
	{
		if (method != null)
			RunOnUiThread(() => method(ZorvaPlugin.HasPermission(permission)), true);
	}
}
