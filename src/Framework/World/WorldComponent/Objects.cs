using System;
using System.Collections.Generic;
using zorva.framework.world.objects;

namespace zorva.framework.component;

// What is in the world. Objects may come and go at any time.
public partial class WorldComponent
{
	private readonly List<WorldObject> drawableObjects_ = [];
	private readonly List<WorldObject> renderableDynamicObjects_ = [];
	private readonly List<WorldObject> renderableStaticObjects_ = [];
	private readonly List<WorldObject> updatableObjects_ = [];
	private readonly List<WorldObject> controlableObjects_ = [];

	/// <summary>The lists that the passes go through, by the flag that puts an object there.</summary>
	private readonly (WorldObject.Flags Flag, List<WorldObject> Objects)[] lists_;

	/// <summary>The first of each type that was asked for. It may have gone since.</summary>
	private readonly Dictionary<Type, WorldObject> objectCache_ = [];

	/// <summary>All of each type that was asked for since the last change.</summary>
	private readonly Dictionary<Type, WorldObject[]> caches_ = [];

	private long nextObjectId_;

	/// <summary>How many have ended and are still to be dropped.</summary>
	private int disposeCount_;

	/// <summary>In the order in which they came.</summary>
	public List<WorldObject> Objects { get; } = [];

	public T Add<T>(T obj)
		where T : WorldObject
	{
		obj.World = this;
		if (obj.Id == -1)
			obj.Id = nextObjectId_++;
		Objects.Add(obj);
		RegistBuffer(obj);
		caches_.Clear();
		obj.OnWorldAdded();
		return obj;
	}

	/// <summary>Ends an object and takes it out at once.</summary>
	public void Remove(WorldObject obj)
	{
		obj.Dispose();
		if (Objects.Remove(obj))
			Leave(obj);
	}

	/// <summary>Lets the passes find an object by its flags.</summary>
	public void RegistBuffer(WorldObject obj)
	{
		foreach ((WorldObject.Flags flag, List<WorldObject> objects) in lists_)
			if (obj.Check(flag))
				objects.Add(obj);
	}

	/// <summary>Drops those that have ended.</summary>
	public void RemoveDisposedObjects()
	{
		for (int i = Objects.Count - 1; i >= 0; i = Math.Min(i, Objects.Count) - 1)
		{
			WorldObject obj = Objects[i];
			if (!obj.IsDisposed)
				continue;
			Objects.RemoveAt(i);
			Leave(obj);
		}
		disposeCount_ = 0;
	}

	/// <summary>Null when there is none.</summary>
	public WorldObject GetObject(long id) => GetObject<WorldObject>(id);

	/// <inheritdoc cref="GetObject(long)"/>
	public T GetObject<T>(long id)
		where T : WorldObject
	{
		if (id == -1)
			return null;
		foreach (WorldObject obj in Objects)
			if (obj.Id == id && !obj.IsDisposed && obj is T found)
				return found;
		return null;
	}

	/// <summary>The first of a type, or null.</summary>
	public T GetObject<T>()
		where T : WorldObject
	{
		if (objectCache_.TryGetValue(typeof(T), out WorldObject known) && !known.IsDisposed)
			return (T)known;
		foreach (WorldObject obj in Objects)
		{
			if (obj.IsDisposed || obj is not T found)
				continue;
			objectCache_[typeof(T)] = found;
			return found;
		}
		return null;
	}

	/// <summary>All of a type. The array stays as it is, and the next change makes a new one.</summary>
	public T[] GetObjects<T>()
		where T : WorldObject
	{
		if (caches_.TryGetValue(typeof(T), out WorldObject[] known))
			return (T[])known;
		List<T> found = [];
		foreach (WorldObject obj in Objects)
			if (!obj.IsDisposed && obj is T match)
				found.Add(match);
		T[] objects = [.. found];
		caches_[typeof(T)] = objects;
		return objects;
	}

	/// <summary>An object has ended.</summary>
	internal void NoteDisposal()
	{
		caches_.Clear();
		disposeCount_++;
	}

	private void Leave(WorldObject obj)
	{
		foreach ((WorldObject.Flags flag, List<WorldObject> objects) in lists_)
			if (obj.Check(flag))
				objects.Remove(obj);
		caches_.Clear();
		obj.OnWorldRemoved();
	}
}
