/*
 * Checks that NotPermitException shows the user a text for the kind of permission with the
 * system's message behind it, while ToString gives the inner exception for the log.
 */
using System;
using Xunit;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class NotPermitExceptionTest
{
	[Fact]
	public void ADeniedAccessSaysWhatToPermit()
	{
		UnauthorizedAccessException inner = new("denied");
		NotPermitException error = new(NotPermitException.PermissionType.Storage, inner.Message, inner);
		Assert.StartsWith("権限：ストレージ", error.DisplayMessage);
		Assert.EndsWith("<br>denied", error.DisplayMessage);
		Assert.Equal(inner.ToString(), error.ToString());
		// Any other kind gets the general text about the settings screen.
		Assert.StartsWith("アプリの設定画面", new NotPermitException((NotPermitException.PermissionType)1, "", null).DisplayMessage);
	}
}
