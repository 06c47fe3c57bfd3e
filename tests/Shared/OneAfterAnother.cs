// There is one game at a time, with one clock and one scene: tests share it and take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]
