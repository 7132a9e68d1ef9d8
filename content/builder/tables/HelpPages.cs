/*
 * Splits each help page into rows of three linked tables: topics, their entries, and the boxes of
 * entries. ToSheets walks the lines in order, carrying the current topic and its views along, so a
 * topic must come before its entries and a box right after its entry. Topics and entries are
 * repeated for each view, with ids hashed by IdOf from names, while boxes are numbered in sequence
 * across all files.
 */
using System.Security.Cryptography;
using System.Text;
using Sheet = Korvane.Engine.Sheet;

namespace Korvane.Content;

/// <summary>Makes the three tables of the help from its pages, so that each feature writes one file and counts no ids.</summary>
static class HelpPages
{
    public const string Folder = "content/help";

    /// <summary>
    /// The order must match that of the words array in ToSheets, since cells are matched to columns
    /// by position.
    /// </summary>
    const string Words = "TitleName.en;TitleName.ja;Sentence.en;Sentence.ja";

    public static Sheet[] ToSheets()
    {
        Sheet topics = new("HelpPrimaryMenu", ""), entries = new("HelpSecondaryMenu", ""), boxes = new("HelpTertiaryMenu", "");
        foreach (var file in Sources.In(Folder, "*.csv"))
        {
            // These sheets hold only a header, but carry the page's path, so that a mistake in a
            // made row can point to the line it came from.
            Sheet topicColumns = new(file, "Id;ViewName;TitleName.en;TitleName.ja");
            Sheet entryColumns = new(file, $"Id;PrimaryMenuId;TertiaryMenuId;FocusType;LastAt;{Words}");
            Sheet boxColumns = new(file, $"Id;{Words}");
            var lines = new Sheet(file, Sources.ReadText(file)).Lines;
            // Cleared for each file, so an entry cannot fall under the last topic of the file
            // before.
            string[] views = [];
            var topic = "";
            string? KindAt(int index) => lines.ElementAtOrDefault(index)?["Kind"];
            foreach (var (index, line) in lines.Index())
            {
                string[] words = [line["Title.en"], line["Title.ja"], line["Text.en"], line["Text.ja"]];
                switch (line["Kind"])
                {
                    // The path keeps topics of the same title in two files apart. The English
                    // title is part of the ids too, so rewording it gives the topic and its
                    // entries new ones.
                    case "topic":
                        (topic, views) = ($"{file} {words[0]}", line["Views"].Split(' ', StringSplitOptions.RemoveEmptyEntries));
                        topics.Lines.AddRange(views.Select(view =>
                            new Sheet.Line(topicColumns, line.Number, [IdOf(topic, view), view, words[0], words[1]])));
                        break;
                    case "entry" when views is [_, ..]:
                        // The box is added only on the next turn of the loop, so its id is
                        // foretold: after four boxes the entry gets "5", and so does the box. "0"
                        // stands for no box.
                        var box = KindAt(index + 1) == "box" ? $"{boxes.Lines.Count + 1}" : "0";
                        entries.Lines.AddRange(views.Select(view => new Sheet.Line(entryColumns, line.Number,
                            [IdOf(topic, view, words[0]), IdOf(topic, view), box, line["Focus"], line["Updated"], .. words])));
                        break;
                    // Only the line right before counts, so a second box in a row is refused.
                    case "box" when KindAt(index - 1) == "entry":
                        boxes.Lines.Add(new(boxColumns, line.Number, [$"{boxes.Lines.Count + 1}", .. words]));
                        break;
                    default:
                        throw new InvalidDataException($"{line.Place}: a topic with its Views, an entry, or the box of an entry goes here");
                }
            }
        }
        return [topics, entries, boxes];
    }

    // Devices remember by id which entries were read, so an id must not change when a page is added.
    static string IdOf(params string[] names) =>
        $"{BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', names)))) >> 1}";
}
