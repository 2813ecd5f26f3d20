using System;
using Xunit;
using zorva.vessa.ui;
using zorva.vessa.util;

namespace Library.Tests.Util;

public class ResourceLoaderTest
{
	private readonly ResourceLoader loader_ = new();

	public ResourceManager? Property { get; set; }
	public ResourceManager? image;

	[Fact]
	public void FieldsAreFilledOnce()
	{
		ResourceManager resource = new();
		loader_.Add(() => image, "other", this);
		loader_.Add(() => image, 3, this, resource);
		loader_.StartLoading();
		Assert.Same(resource, image);
		Assert.Equal(100, loader_.Progress);
	}

	[Fact]
	public void AFailureComesAfterTheOtherTasks()
	{
		string called = "";
		bool broken = true;
		loader_.Add(name => throw new NotSupportedException(), "a");
		loader_.Add(name => called += name, "b");
		loader_.Add(name => called += name, "c");
		loader_.Add(
			name =>
			{
				if (broken)
					throw new InvalidOperationException(name);
			},
			"a");
		Assert.Equal("a", Assert.Throws<InvalidOperationException>(loader_.StartLoading).Message);
		Assert.Equal(66, loader_.Progress);
		broken = false;
		loader_.StartLoading();
		Assert.Equal(("bc", 100), (called, loader_.Progress));
	}

	[Fact]
	public void OnlyAFieldOfAnObjectCanBeFilled()
	{
		ResourceLoaderTest owner = this;
		Assert.Equal("見つかりません", Assert.ThrowsAny<Exception>(() => loader_.GetField(this, () => Property)).Message);
		Assert.StartsWith("this を", Assert.ThrowsAny<Exception>(() => loader_.GetField(null, () => image)).Message);
		Assert.StartsWith("owner を", Assert.ThrowsAny<Exception>(() => loader_.GetField(null, () => owner.image)).Message);
	}
}
