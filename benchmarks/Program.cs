using Korvane.Benchmarks;

bool[] met = [LayoutLoading.Run()];
return met.All(isMet => isMet) ? 0 : 1;
