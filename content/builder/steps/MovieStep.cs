/*
 * Declares each movie as a raw file, joined from cached frames and the sound track of the same
 * name, if there is one.
 */
using Korvane.Engine;
using Korvane.Painter;
using Korvane.Studio;

namespace Korvane.Content;

/// <summary>Joins the painter's frames and the studio's sound tracks.</summary>
sealed class MovieStep : IContentStep
{
    public void Declare(ContentSet content)
    {
        var tracks = Effect.ReadAll(Sources.ReadText($"{SoundStep.Folder}/movies.txt"))
            .ToDictionary(track => $"Movies/{track.Name}", Take.Of);
        foreach (var movie in Recipes.Movies)
        {
            var frames = Product.Cached(movie.Encode, movie.Key);
            // Removing each track that finds its movie leaves just the unmatched ones for the
            // check at the end. The track's key counts in the joined product, so new sound doesn't
            // need the frames encoded again.
            tracks.Remove(Path.ChangeExtension(movie.Path, null), out var track);
            content.AddRaw(
                movie.Path, frames.Then($"{track?.Key} {Sources.Hash("engine/movies/Reel.cs")}", bytes => Reel.Write(bytes, track?.Cue)));
        }
        if (tracks.Count > 0)
            throw new FormatException($"There is a sound track but no movie for {string.Join(", ", tracks.Keys)}.");
    }
}
