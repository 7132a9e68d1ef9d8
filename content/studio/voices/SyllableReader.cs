/*
 * Turns a line into syllables in one pass over its signs. Read offers each sign to TryJapanese,
 * then to TryEnglish, and lets EndWord handle what neither takes. Between signs the reader
 * remembers a consonant waiting for its vowel, the previous sign and whether a word is starting.
 * Later signs can still change the last syllable's vowel, length, pause or mark.
 */
namespace Korvane.Studio;

/// <param name="Consonant">A letter, S for "sh", or none.</param>
/// <param name="Pause">Seconds of silence after it.</param>
/// <param name="Mark">The punctuation, if a sentence ends with it.</param>
/// <param name="IsShut">A consonant closes it.</param>
readonly record struct Syllable(
    char? Consonant, char Vowel, bool OpensWord, double Stretch = 1, double Pause = 0, char? Mark = null, bool IsShut = false);

/// <summary>
/// Finds the syllables of an English or Japanese line. It need not be right, only the same each time and of the right number.
/// </summary>
sealed class SyllableReader
{
    const string Vowels = "aiueo";
    const double CommaPause = .16, SentencePause = .3;

    /// <summary>
    /// A sign's place in its row picks the vowel from Vowels, so the spaces must stay: they keep ゆ
    /// at 2 for u and よ at 4 for o.
    /// </summary>
    static readonly Dictionary<char, (char? Consonant, char Vowel)> Kana = new (char? Consonant, string Signs)[]
    {
        (null, "あいうえお"), ('k', "かきくけこ"), ('s', "さしすせそ"), ('t', "たちつてと"), ('n', "なにぬねの"), ('h', "はひふへほ"), ('m', "まみむめも"),
        ('y', "や ゆ よ"), ('r', "らりるれろ"), ('w', "わ"), (null, "    を"),
        ('g', "がぎぐげご"), ('z', "ざじずぜぞ"), ('d', "だぢづでど"), ('b', "ばびぶべぼ"), ('p', "ぱぴぷぺぽ"),
    }
    .SelectMany(row => row.Signs.Index().Where(sign => sign.Item != ' ').Select(sign => (sign.Item, (row.Consonant, Vowels[sign.Index]))))
    .ToDictionary();

    readonly List<Syllable> syllables = [];
    char? consonant;
    char previous = ' ';
    bool isWordStart = true;

    Syllable Last
    {
        get => syllables.LastOrDefault();
        set
        {
            // Before the first syllable there is nothing to change, so opening punctuation leaves
            // no pause.
            if (syllables is not [])
                syllables[^1] = value;
        }
    }

    public static List<Syllable> Read(string text)
    {
        var reader = new SyllableReader();
        foreach (var written in text.ToLowerInvariant())
        {
            // Katakana moves down to the matching hiragana, カ to か, so one table serves both. The
            // long mark ー lies outside this range and stays.
            var sign = written is >= 'ァ' and <= 'ヶ' ? (char)(written - 'ァ' + 'ぁ') : written;
            if (!reader.TryJapanese(sign) && !reader.TryEnglish(sign))
                reader.EndWord(sign);
            reader.previous = sign;
        }
        return reader.syllables;
    }

    /// <summary>
    /// Small kana replace the last vowel instead of adding a syllable: きゃ is first "ki", then "ka".
    /// The signs ー, ん and っ only lengthen what is there.
    /// </summary>
    bool TryJapanese(char sign)
    {
        if (Kana.TryGetValue(sign, out var kana))
            Add(kana.Consonant, kana.Vowel);
        else if ("ゃゅょぁぃぅぇぉ".IndexOf(sign) is >= 0 and var small)
            Last = Last with { Vowel = "auoaiueo"[small] };
        else if (sign is 'ー' or 'ん' or 'っ')
            Last = Last with { Stretch = sign == 'ー' ? 1.7 : 1.35 };
        else if (sign is >= '\u4E00' and <= '\u9FFF')
            AddKanji(sign);
        else
            return false;
        return true;
    }

    /// <summary>One or two syllables, always the same ones.</summary>
    void AddKanji(char sign)
    {
        // The character code decides everything: 一 (19968) gives "ki" alone, as it divides by 3,
        // while 丁 (19969) gives "ti" and "na".
        Add("ktsnmhrg"[sign % 8], Vowels[sign / 8 % 5]);
        if (sign % 3 > 0)
            Add(sign / 5 % 5 is > 0 and var kind ? "ksnr"[kind - 1] : null, "aiuo"[sign / 3 % 4]);
    }

    bool TryEnglish(char letter)
    {
        if (letter is < 'a' or > 'z')
            return false;
        // A newer consonant replaces the waiting one, so "str" leaves r. With one waiting, y is a
        // vowel: "my" becomes m and i. Vowels in a row stay one syllable, so "moon" is one, drawn
        // out.
        if (!Vowels.Contains(letter) && (letter != 'y' || consonant is null))
            consonant = (previous, letter) switch { ('s' or 'c', 'h') => 'S', ('t', 'h') => 'd', _ => letter };
        else if (Vowels.Contains(previous) || previous == 'y')
            Last = Last with { Stretch = 1.25 };
        else
            Add(consonant, letter == 'y' ? 'i' : letter);
        return true;
    }

    void EndWord(char sign)
    {
        // "make" loses its second syllable here, but "the" keeps its only one, because that opens
        // the word.
        var hasSilentE = previous == 'e' && syllables.Count > 1 && !Last.OpensWord;
        if (hasSilentE)
            syllables.RemoveAt(syllables.Count - 1);
        var mark = sign switch { '！' => '!', '？' => '?', '。' => '.', _ => sign };
        var pause = ".!?…".Contains(mark) ? SentencePause : ",、-–;:・".Contains(mark) ? CommaPause : 0;
        // A space after a full stop must not shorten the pause, hence the larger of the two. A
        // question mark, once set, outlasts later marks, so "?!" still asks.
        Last = Last with
        {
            IsShut = consonant is not null,
            Pause = Math.Max(Last.Pause, pause),
            Mark = pause == SentencePause && Last.Mark != '?' ? mark : Last.Mark,
        };
        (isWordStart, consonant) = (sign is not ('\'' or '’'), null);
    }

    void Add(char? start, char vowel)
    {
        syllables.Add(new(start, vowel, isWordStart));
        (isWordStart, consonant) = (false, null);
    }
}
