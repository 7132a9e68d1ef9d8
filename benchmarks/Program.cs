using Korvane.Benchmarks;

bool[] met = [HomeScreen.Run(), LayoutLoading.Run(), ListScrolling.Run(), AnswerParsing.Run(), SmallDownloads.Run(), PackDecoding.Run()];
return met.All(isMet => isMet) ? 0 : 1;
