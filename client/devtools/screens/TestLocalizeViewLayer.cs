/*
 * Looks up a key in one of two localization tables and shows its Japanese and English texts with
 * the option window's settings. Choosing a tab loads that table into rows; submitting a key,
 * stepping and closing the option window all lead to FindText. It remembers the row it found in
 * keyIndex, and a failed search leaves that alone, so stepping goes on from the last hit.
 */
namespace Pellox.Development;

/// <summary>Shows a text in both languages, in a box of any size, for proofreading.</summary>
public sealed class TestLocalizeViewLayer : TestScreen
{
    public TextField keyField = null!;
    public Text positionText = null!;
    public Node notFound = null!;
    public CommonPushButtonGroup sheets = null!;
    public TestLocalizeOptionWindow optionWindow = null!;
    /// <summary>
    /// Needs two texts, the Japanese one first and the English one second. FindText shows and hides
    /// their parents, the boxes around them.
    /// </summary>
    public List<Text> results = [];

    List<(string Key, string Japanese, string English)> rows = [];
    int keyIndex;

    /// <summary>Goes round at either end.</summary>
    public void Step(int by)
    {
        if (rows is [])
            return;
        // Adding the count keeps the remainder from going negative: with 5 rows, a step of -1 from
        // 0 gives (0 - 1 + 5) % 5 = 4, and +1 from 4 gives 0. A step back may not be larger than
        // the count.
        keyField.Value = rows[(keyIndex + by + rows.Count) % rows.Count].Key;
        FindText();
    }

    public void FindText()
    {
        var found = rows.FindIndex(row => row.Key == keyField.Value);
        notFound.SetActive(found < 0);
        results.ForEach(result => result.Node.Parent!.SetActive(found >= 0));
        if (found < 0)
            return;
        (keyIndex, positionText.Value) = (found, $"{found + 1} / {rows.Count}");
        optionWindow.Data.Show(results[0], rows[found].Japanese, isJapanese: true);
        optionWindow.Data.Show(results[1], rows[found].English, isJapanese: false);
    }

    protected override void OnLayerAppearOnce()
    {
        // Closing the options searches again for the same key, which redraws the texts with the
        // new settings.
        optionWindow.Closed.AddListener(FindText);
        keyField.Submitted.AddListener(FindText);
        sheets.OnUpdateSelectButton.AddListener(tab => SelectSheet(isClient: tab.Index == 0));
        // Comes after the listeners, so that choosing the first tab can reach SelectSheet and fill
        // the rows.
        sheets.SelectedIndex(0);
    }

    void SelectSheet(bool isClient)
    {
        var tables = MasterDataManager.Current;
        rows = isClient
            ? [.. tables.Localization.Select(row => (row.Key, row.Value.japanese, row.Value.english))]
            : [.. tables.LocalizationObjects.Select(row => (row.Key, row.Japanese, row.English))];
        keyIndex = 0;
        Step(0);
    }
}
