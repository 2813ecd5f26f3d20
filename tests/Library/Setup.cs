using Xunit;

// The libraries keep their state in static members, as one program with one main thread may.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
