/*
 * Checks the order in which Agenda hands out pieces of work and the progress it reckons from the
 * time they took. The pieces only move a hand-driven clock forward, so their durations are exact
 * and nothing really waits.
 */
using Korvane.Content;

namespace Korvane.Tests;

public sealed class AgendaTests
{
    [Fact]
    public void OneOfEachKindComesFirstThenTheLongestAndTheShareOfTheTimeOnlyGrows()
    {
        var watch = new Watch();
        WorkPiece Piece(string kind, int seconds, bool isFirst = false) => new(kind, kind, isFirst, () => watch.Seconds += seconds);
        var agenda = new Agenda(
            [
                Piece("icon", 1), Piece("icon", 1), Piece("poster", 6), Piece("poster", 3), Piece("film", 20), Piece("film", 9),
                Piece("film", 30), Piece("quay", 2, isFirst: true),
            ], watch);

        List<string> order = [];
        // The first reckoning comes before any piece is made; with nothing measured yet it must be
        // null.
        List<BuildProgress?> progress = [agenda.Reckon()];
        foreach (var piece in agenda.InOrder())
        {
            // Making the piece inside the loop moves the clock before the next is asked for, which
            // lets the agenda order the rest by measured times.
            piece.Make();
            order.Add(piece.Name);
            progress.Add(agenda.Reckon());
        }

        // The piece marked first leads, then one of each kind as listed. Those take 1, 6 and 20
        // seconds, so the remaining films go before the poster and the icon.
        Assert.Equal(["quay", "icon", "poster", "film", "film", "film", "poster", "icon"], order);
        Assert.Null(progress[0]);
        var shares = progress[1..].ConvertAll(reckoned => reckoned!.Share);
        Assert.Equal(shares.Order(), shares);
        Assert.Equal(new(1, TimeSpan.Zero), progress[^1]);
    }

    sealed class Watch : TimeProvider
    {
        public long Seconds { get; set; }

        /// <summary>
        /// One tick per second, so the timestamps can be plain seconds.
        /// </summary>
        public override long TimestampFrequency => 1;

        public override long GetTimestamp() => Seconds;
    }
}
