namespace Korvane.Content;

/// <summary>
/// Puts the pieces of a build in order and reckons how long they will take, by what it learns on the way. One of each kind comes first, and
/// then always one of the longest: begun at the end, it would leave all cores but one idle.
/// </summary>
sealed class Agenda(IEnumerable<WorkPiece> pieces, TimeProvider clock)
{
    readonly Lock gate = new();
    readonly List<Kind> kinds =
        [.. pieces.GroupBy(piece => (piece.IsFirst, piece.Kind), (key, same) => new Kind(key.IsFirst, new(same), clock))];
    double share;
    bool lacksFirst;

    /// <summary>Each is chosen only when somebody has time for it.</summary>
    public IEnumerable<WorkPiece> InOrder()
    {
        while (Next() is { } piece)
            yield return piece;
    }

    /// <summary>Null until all is there that comes first.</summary>
    public BuildProgress? Reckon()
    {
        lock (gate)
        {
            if (lacksFirst || kinds.Exists(kind => kind.IsFirst && kind.Left > 0))
                return null;
            var usual = kinds.Select(kind => kind.SecondsEach).OfType<double>().DefaultIfEmpty().Average();
            var (past, future) = (kinds.Sum(kind => kind.Past), kinds.Sum(kind => kind.Future(usual)));
            // What proves to be longer than it seemed holds the share up, but doesn't send it back.
            share = Math.Max(share, past / (past + future));
            return new(share, TimeSpan.FromSeconds(future / Math.Clamp(kinds.Sum(kind => kind.Left), 1, Environment.ProcessorCount)));
        }
    }

    WorkPiece? Next()
    {
        lock (gate)
        {
            if (kinds.Where(kind => kind.IsWaiting).MaxBy(kind => kind.Rank) is not { } next)
                return null;
            var (piece, begin) = next.Begin();
            return piece with { Make = () => Make(piece, next, begin) };
        }
    }

    void Make(WorkPiece piece, Kind kind, long begin)
    {
        var isMade = false;
        try
        {
            piece.Make();
            isMade = true;
        }
        finally
        {
            lock (gate)
            {
                kind.End(begin);
                lacksFirst |= kind.IsFirst && !isMade;
            }
        }
    }

    sealed class Kind(bool isFirst, Queue<WorkPiece> waiting, TimeProvider clock)
    {
        readonly List<long> begins = [];
        readonly List<double> taken = [];

        public bool IsFirst => isFirst;
        public bool IsWaiting => waiting.Count > 0;
        public int Left => waiting.Count + begins.Count;

        /// <summary>The first one also pays for what its likes share, from the compiled code to the scenery.</summary>
        public double? SecondsEach => taken switch
        {
            [] => begins is [] ? null : Running.Max(),
            [var only] => only / 2,
            _ => taken.Skip(1).Average(),
        };

        public (bool, bool, double?) Rank => (isFirst, SecondsEach is null, SecondsEach);

        public double Past => taken.Sum() + Running.Sum();

        IEnumerable<double> Running => begins.Select(begin => clock.GetElapsedTime(begin).TotalSeconds);

        /// <param name="usual">What a piece of any kind takes.</param>
        public double Future(double usual)
        {
            var each = SecondsEach ?? usual;
            return waiting.Count * each + Running.Sum(past => Math.Max(each - past, past / 4));
        }

        public (WorkPiece Piece, long Begin) Begin()
        {
            begins.Add(clock.GetTimestamp());
            return (waiting.Dequeue(), begins[^1]);
        }

        public void End(long begin)
        {
            begins.Remove(begin);
            taken.Add(clock.GetElapsedTime(begin).TotalSeconds);
        }
    }
}
