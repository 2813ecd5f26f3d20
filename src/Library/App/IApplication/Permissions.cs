namespace zorva.vessa.ui;

// A phone asks its owner before a program may do some things. A desktop asks nobody, so whoever requests a permission has it.
public abstract partial class IApplication
{
	public delegate void OnRequestPermissionResult(bool granted);

	public enum Permissions
	{
		WRITE_EXTERNAL_STORAGE = 0,
	}

	/// <param name="permission">What is to be permitted.</param>
	/// <param name="method">Hears the answer on the main thread, while the caller waits.</param>
	public void RequestPermission(Permissions permission, OnRequestPermissionResult method) =>
		RunOnUiThread(() => method(true), true);
}
