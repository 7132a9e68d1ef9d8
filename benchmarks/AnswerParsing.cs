/*
 * Builds 9,000 units of four skills each, writes them to JSON bytes once, and times reading those
 * same bytes through RecordJson.Wire and through JsonSerializer. Run passes when the first takes
 * no longer than the second.
 */
using System.Text.Json;
using Korvane.Engine;

namespace Korvane.Benchmarks;

/// <summary>An answer of 2 MB through the record reader, against the stock serializer filling the same records.</summary>
static class AnswerParsing
{
    const int Rounds = 200;
    const double Target = 1;

    public static bool Run()
    {
        var units = Enumerable.Range(0, 9000).Select(i => new Unit
        {
            id = 1_000_000 + i,
            inserted_at = "2025-01-31T05:00:00+09:00",
            level = i % 200,
            rate = i / 7f,
            skills = [.. Enumerable.Range(0, 4).Select(slot => new Skill { level = slot, skill_id = i * 10 + slot })],
        });
        var json = RecordJson.Wire.WriteBytes(new Answer { units = [.. units] });
        // JsonSerializer passes over public fields unless told otherwise. Without this it would
        // leave the records empty and the two readers would do different work.
        var options = new JsonSerializerOptions { IncludeFields = true };

        var (ours, stock) =
            Stopwatches.Best(Rounds, () => RecordJson.Wire.Read<Answer>(json), () => JsonSerializer.Deserialize<Answer>(json, options));
        Console.WriteLine($"Parsing {json.Length / 1e6:F1} MB: {ours / stock:F2} times the stock reader (at most {Target}); {ours:F1} ms");
        return ours / stock <= Target;
    }

    sealed class Answer
    {
        public Unit[] units = [];
    }

    sealed class Unit
    {
        public long id;
        public string inserted_at = "";
        public int level;
        public float rate;
        public Skill[] skills = [];
    }

    sealed class Skill
    {
        public int level;
        public long skill_id;
    }
}
