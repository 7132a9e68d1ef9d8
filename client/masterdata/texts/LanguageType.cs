/*
 * Names the supported languages; text selection falls back to Japanese for anything but english.
 */
namespace MasterData;

public enum LanguageType
{
    japanese = 1,
    english = 2,
}
