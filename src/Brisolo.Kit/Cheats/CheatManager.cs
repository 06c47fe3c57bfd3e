/*
 * Gathers the items of a developers' panel by group and remembers the status with which each was
 * last run. The typed Register methods turn their callbacks into functions from text to text; Add
 * then checks group and name and wraps the function again, so that running an item also stores its
 * status. Statuses and the open group live in CheatMetaData, which is read once when the manager
 * is built. The constructor has to make the groups before anything can be registered in them.
 */
using System.Globalization;
using Vantrel.Util.Cheat.MetaData;

namespace Vantrel.Util.Cheat;

/// <summary>
/// The items of a developers' panel, in groups named by the members of <typeparamref name="T"/>. Registering gives the
/// item's id, or -1 when its group is gone or its name is taken there.
/// </summary>
public sealed class CheatManager<T>
    where T : struct, Enum
{
    public const string APP_INFO_NAME = "AppInfo";

    readonly CheatMetaData _metaData = CheatMetaData.CreateMetaData();
    readonly OrderedDictionary<string, List<CheatItem>> _cheatGroups = [];
    int _cheatAutoIndex = 1;

    public CheatManager(string product, string version)
    {
        // GetNames sorts by value, not by declaration, and AppInfo comes first. These positions
        // are what SelectedGroup counts, so renumbering the enum changes which group a stored
        // index opens.
        foreach (string group in Enum.GetNames<T>().Prepend(APP_INFO_NAME))
            _cheatGroups[group] = [];
        RegisterLabel(APP_INFO_NAME, "Product Id", "게임 이름입니다.", () => product);
        RegisterLabel(APP_INFO_NAME, "BuildVersion", "게임 빌드 버전 정보입니다.", () => version);
    }

    public IReadOnlyList<string> Groups => _cheatGroups.Keys;

    public int SelectedGroup
    {
        // Clamped on reading, since the stored index may stem from a run with more groups: 7 among
        // 4 groups gives 3. With no groups left it is 0, which then names none.
        get => int.Max(0, int.Min(_metaData.LastSelectGroupIndex, Groups.Count - 1));
        set => _metaData.LastSelectGroupIndex = value;
    }

    /// <summary>In the order in which they were registered.</summary>
    public IReadOnlyList<CheatItem> ItemsOf(string group) => _cheatGroups.GetValueOrDefault(group) ?? [];

    public int RegisterButton(T group, string name, string description, Action action) =>
        Register(group, name, description, E_CheatType.Button, _ => action());

    public int RegisterCheckBox(T group, string name, string description, Action<bool> action) =>
        Register(group, name, description, E_CheatType.CheckBox, Parsing(action, "bool으로 형변환에 실패했습니다."));

    public int RegisterInputField(T group, string name, string description, Action<string> action) =>
        Register(group, name, description, E_CheatType.InputField, action);

    /// <summary>Its value runs from 0 to 1.</summary>
    public int RegisterSlider(T group, string name, string description, Action<float> action) =>
        Register(group, name, description, E_CheatType.Slider, Parsing(action, "float으로 형변환에 실패했습니다."));

    public int RegisterLabel(T group, string name, string description, Func<string?> read) => RegisterLabel($"{group}", name, description, read);

    /// <summary>
    /// Takes the group as text because AppInfo needn't be a member of the enum. The text is read
    /// anew at each run, and null is answered as "".
    /// </summary>
    public int RegisterLabel(string group, string name, string description, Func<string?> read) =>
        Add(group, name, description, E_CheatType.Label, _ => read() ?? "");

    public void UnRegister(int id)
    {
        // Ids are unique across groups and not handed out again. The stored status stays, so an
        // item registered later under the same group and name finds it.
        foreach (List<CheatItem> items in _cheatGroups.Values)
            items.RemoveAll(item => item.Id == id);
    }

    /// <summary>The groups go, too.</summary>
    public void UnRegisterAll() => _cheatGroups.Clear();

    public string GetStatus(string group, string name) => _metaData.GetStatus(group, name);

    public void SaveStatus(string group, string name, string status) => _metaData.SetStatus(group, name, status);

    /// <summary>
    /// Parses with the invariant culture, so "0.5" reads alike on devices that write a decimal
    /// comma. Text that doesn't parse is logged and the action is not called.
    /// </summary>
    static Action<string> Parsing<TValue>(Action<TValue> action, string failure)
        where TValue : IParsable<TValue> => status =>
    {
        if (TValue.TryParse(status, CultureInfo.InvariantCulture, out TValue? value))
            action(value);
        else
            Log.Error(failure);
    };

    int Register(T group, string name, string description, E_CheatType type, Action<string> action) => Add($"{group}", name, description, type, status =>
    {
        action(status);
        return "";
    });

    int Add(string group, string name, string description, E_CheatType type, Func<string, string> action)
    {
        // A name must be unique only within its group, as the two together are the key of the
        // stored status. An enum value without a name, such as 99, becomes the group "99" and is
        // refused here.
        if (!_cheatGroups.TryGetValue(group, out List<CheatItem>? items) || items.Exists(item => item.Name == name))
        {
            Log.Error($"{(items == null ? "해당 그룹이 초기화되지 않았습니다." : "해당 그룹에 동일한 이름의 치트가 존재합니다.")}groupType({group})Name({name})");
            return -1;
        }

        // The number moves on only after a success. The constructor's two labels take 1 and 2, so
        // the first item from outside gets 3.
        items.Add(new CheatItem(_cheatAutoIndex, name, description, type, Execute));
        return _cheatAutoIndex++;

        string Execute(string status)
        {
            // The action runs first: if it throws, the status stored before is kept.
            string answer = action(status);
            SaveStatus(group, name, status);
            return answer;
        }
    }
}
